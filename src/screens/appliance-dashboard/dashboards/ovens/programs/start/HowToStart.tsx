/*
 * Draws an instruction in two numbered steps with a picture between them. The flag isDunel chooses
 * the first step's text and the picture; the heading, the introduction and the second step are the
 * same for both series.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { contentPicture, packagedAddress } from '@/media/pictures/model/contentPicture';
import { StepCounterWithText } from '../../../cooking/cards/StepCounterWithText';

/** For two series of ovens a start has to be confirmed at the oven itself. This explains how. */
export function HowToStart({ isDunel }: { isDunel: boolean }) {
  // The hook is called for both series although only one shows its picture, since React doesn't
  // allow a hook to depend on a condition.
  const remotePicture = useAssetPicture('OV.POPUP.FALVINA_ZERO_PRE_START');
  // Text and picture are chosen as a pair, so one series' step can't end up beside the other's
  // picture.
  const [firstStep, picture] = isDunel
    ? ['OV.MODAL_START_PROGRAM_DUNEL.SUBTITLE', contentPicture('tutorial', packagedAddress('ov-modal-start-dunel'))]
    : ['OV.DASHBOARD.FALVINA_ZERO_PRE_START_MODAL_STEP1', remotePicture];
  return (
    <Box gap={20} width="100%" maxWidth={608} alignSelf="center">
      <Box gap={8}>
        <Typography variant="title_md" headingLevel={1}>
          {translate('OV.DASHBOARD.HOW_TO_START')}
        </Typography>
        <Typography variant="body_md_regular">{translate('OV.DASHBOARD.FALVINA_ZERO_PRE_START_MODAL')}</Typography>
      </Box>
      <StepCounterWithText index={1} text={translate(firstStep)} />
      <Picture source={picture} height={220} borderRadius={16} />
      <StepCounterWithText index={2} text={translate('OV.DASHBOARD.FALVINA_ZERO_PRE_START_MODAL_STEP2')} />
    </Box>
  );
}
