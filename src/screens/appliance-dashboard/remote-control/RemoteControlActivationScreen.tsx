/*
 * Explains on one fixed page, with a text, a picture and a second text, how remote control is
 * switched on at the garment cabinet. Nothing is read from the route or sent; the only action is
 * to go back.
 */
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/** How remote control is switched on at the garment cabinet. */
export function RemoteControlActivationScreen() {
  // The picture is looked up by a key, like the texts, instead of being bundled by path here.
  const picture = useAssetPicture('CAB.REMOTE_CONTROL_ACTIVATION.IMAGE');
  // Wrapped in a function so that goBack is called on its service and without the press event.
  const gotIt = { label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: () => NavigationService.goBack() };
  return (
    <PageFrame title={translate('REMOTE_CONTROL.TITLE')} buttons={{ buttonPrimary: gotIt }}>
      <Typography variant="body_lg_regular">{translate('CAB.REMOTE_CONTROL_ACTIVATION.DESC_1')}</Typography>
      <Picture
        source={picture}
        resizeMode="contain"
        height={300}
        marginTop={24}
        marginBottom={16}
        backgroundColor="transparent"
      />
      <Typography variant="body_md_regular">{translate('CAB.REMOTE_CONTROL_ACTIVATION.DESC_2')}</Typography>
    </PageFrame>
  );
}
