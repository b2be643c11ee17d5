/*
 * Shows the linked providers in a bottom sheet with one button whose role depends on isUnlinking.
 * It keeps no state and sends nothing itself: the parent decides what each press does.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';
import { providerName } from '@/screens/content/energy-providers/model/providerName';
import type { Provider } from '../model/providers';

interface Props {
  /**
   * Names serve as list keys, so they must be unique.
   */
  providers: readonly Provider[];
  isVisible: boolean;
  /**
   * Turns the red unlink button into a secondary one that calls onPressUnderWay, so a second press
   * can't call onUnlink while the first unlinking is still running.
   */
  isUnlinking: boolean;
  /**
   * Unlinking isn't carried out by the sheet. SmartSolarScreen, for example, first closes it and
   * asks for confirmation.
   */
  onUnlink: () => void;
  /** Called by the button while an unlinking is in progress. */
  onPressUnderWay: () => void;
  onClose: () => void;
}

/** The linked providers, and a button for unlinking them. The service can only unlink all together. */
export function ProviderDrawer({ providers, isVisible, isUnlinking, onUnlink, onPressUnderWay, onClose }: Props) {
  // Uses the same picture as SmartGridInfo does when that page has no address of its own.
  const picture = useAssetPicture('COMMON.ENERGY_SMART_SOLAR');
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      title={translate('SMART_SOLAR.DRAWER_HEADER_TITLE')}
      description={translate('SMART_SOLAR.DRAWER_DESCRIPTION')}
      onClose={onClose}
      primaryButton={{
        label: translate(isUnlinking ? 'SMART_SOLAR.UNLINKING_ON_GOING' : 'SMART_SOLAR.DRAWER_BUTTON'),
        variant: isUnlinking ? 'secondary' : 'dangerPrimary',
        onPress: isUnlinking ? onPressUnderWay : onUnlink,
        testID: 'unlink',
      }}
    >
      <Box flexDirection="row" alignItems="center" gap={16}>
        <Picture source={picture} resizeMode="contain" width={96} height={72} borderRadius={12} />
        <Box flex={1}>
          <Typography variant="body_sm_regular">{translate('SMART_SOLAR.ENERGY_PROVIDER')}</Typography>
          {providers.map(({ name }) => (
            <Typography key={name} variant="body_md_bold">
              {providerName(name).toLocaleUpperCase()}
            </Typography>
          ))}
        </Box>
      </Box>
    </BottomSheet.Standard>
  );
}
