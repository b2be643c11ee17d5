/*
 * Shows an explanation page with a picture, a title and a text. Both the close control and the
 * button call onClose, so the parent decides what follows.
 */
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';

/** Explains how a provider chooses the start time. */
export function SmartGridInfo({ assetPath, onClose }: { assetPath?: string; onClose: () => void }) {
  // Looked up even if assetPath is given, because hooks can't be called conditionally. An empty
  // assetPath also falls back to this picture.
  const usual = useAssetPicture('COMMON.ENERGY_SMART_SOLAR');
  return (
    <PageFrame
      isLeftClose
      onBack={onClose}
      buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: onClose } }}
    >
      <Picture source={assetPath ? { uri: assetPath } : usual} width="100%" height={220} borderRadius={16} />
      <Typography variant="title_md" headingLevel={1}>
        {translate('SMART_ENERGY.INFO.TITLE')}
      </Typography>
      <Typography variant="body_md_regular">{translate('SMART_ENERGY.INFO.DESCRIPTION')}</Typography>
    </PageFrame>
  );
}
