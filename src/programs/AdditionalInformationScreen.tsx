/*
 * Draws what its route's parameters hold and keeps no state of its own. The title and the texts
 * are translation keys that are only translated here, and the page's button does nothing but go
 * back.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';

/**
 * Used for the picture and as the least height of the illustration's box, so the page takes up
 * similar room with either.
 */
const PICTURE_HEIGHT = 280;

/** Explains something about a program or an appliance in a few texts and a picture. */
export function AdditionalInformationScreen() {
  // The illustration only shows without an image, and an empty image address counts as none. Each
  // text is also its React key, so none may occur twice.
  const { title, texts, image, illustrationName = 'NO_DATA' } = useKuvRoute<'AdditionalInformation'>().params;
  return (
    <PageFrame
      isLeftClose
      buttons={{ buttonPrimary: { label: translate('PROGRAM_LIST.UNDERSTOOD'), onPress: NavigationService.goBack } }}
    >
      <Box gap={16} paddingBottom={100}>
        <Typography variant="title_lg" headingLevel={1}>
          {translate(title)}
        </Typography>
        {texts.map((text) => (
          <Typography key={text} variant="body_md_regular">
            {translate(text)}
          </Typography>
        ))}
        {image ? (
          <Picture source={{ uri: image }} height={PICTURE_HEIGHT} borderRadius={16} />
        ) : (
          <Box minHeight={PICTURE_HEIGHT} alignItems="center" justifyContent="center">
            <Illustration name={illustrationName} size="lg" />
          </Box>
        )}
      </Box>
    </PageFrame>
  );
}
