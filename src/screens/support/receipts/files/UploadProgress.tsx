/*
 * Reads the sent share from the receipts state and shows it as a percentage and a bar, or nothing
 * if there is no share.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { receiptsSlice } from '../state/receiptsSlice';

/** How far the files of a receipt have gone out, while they do. */
export function UploadProgress() {
  const share = useAppSelector(receiptsSlice.selectors.getSentShare);
  // Compared with undefined, as a share of 0 belongs to an upload that has just begun and must
  // show.
  if (share === undefined) return null;
  // A share of 0.426 becomes 43, for the text and the bar alike.
  const percent = Math.round(share * 100);
  return (
    <Box gap={8} testID="upload-progress">
      <Typography variant="body_sm_regular">{translate('RECEIPTS.SENDING', { percent })}</Typography>
      <ProgressBar state="inProgressDeterminate" progress={percent} accessibilityLabel={translate('RECEIPTS.SAVING')} />
    </Box>
  );
}
