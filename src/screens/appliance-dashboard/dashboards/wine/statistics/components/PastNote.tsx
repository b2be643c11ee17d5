/*
 * Picks one of three outcomes from two flags in the store: the note about the comparison if the
 * history is whole, a failure text with a retry link if loading it failed, and nothing while
 * neither holds. The retry itself is left to the caller through onRetry.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { getIsHistoryWhole } from '../../state/wineSelectors';

/** Explains what the figures are compared with, or that the comparison couldn't be loaded. */
export function PastNote({ onRetry }: { onRetry: () => void }) {
  const isKnown = useAppSelector(getIsHistoryWhole);
  const hasFailed = useAppSelector(wineCellarSlice.selectors.getActivitiesFailed);
  // A whole history wins over a failure: with both flags set, the comparison is explained and no
  // retry link is shown.
  if (!isKnown && !hasFailed) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Typography variant="body_sm_regular" color={colors.doveGrey} style={{ flexShrink: 1 }}>
        {translate(`WC.VIRTUAL_WINE_STATS.${isKnown ? 'COMPARED' : 'PAST_MISSING'}`)}
      </Typography>
      {!isKnown && <LinkButton label={translate('GLOBALS.GENERAL.TRY_AGAIN')} onPress={onRetry} />}
    </Box>
  );
}
