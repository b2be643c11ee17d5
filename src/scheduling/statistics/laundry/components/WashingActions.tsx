/*
 * Draws two labelled progress bars, one for care and one for effectiveness, from fractions of a
 * cycle's record. The result is a bare array without a wrapper, so the parent's layout places the
 * bars and each needs its key.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { MaintenanceProgressBar } from '@/screens/support/maintenance/components/MaintenanceProgressBar';
import type { SmartAiStatistics } from '@/services/model/records/statistics';
import { paintOf } from '../../model/LegendItem';

/**
 * The order here is the order on the screen. Each share must match a prop name, as it's used to
 * look up the value.
 */
const bars = [
  { share: 'extraCare', title: 'STATISTICS.SMART_AI_CYCLE.CARE', color: 'aqua-100' },
  { share: 'effectiveness', title: 'STATISTICS.SMART_AI_CYCLE.EFFECTIVENESS', color: 'pink-200' },
] as const;

/** How gently and how thoroughly a cycle has washed. */
export const WashingActions = (shares: Pick<SmartAiStatistics, 'effectiveness' | 'extraCare'>) =>
  bars.map(({ share, title, color }) => {
    // Cuts the decimals off instead of rounding: 0.876 becomes 87, and 0.999 stays at 99, so a bar
    // is full just for a complete 1. The same number goes to the bar and to accessibilityValue,
    // which therefore agree.
    const percentage = Math.trunc(shares[share] * 100);
    return (
      <Box
        key={share}
        gap={6}
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={translate(title)}
        accessibilityValue={{ min: 0, max: 100, now: percentage }}
      >
        <Typography variant="body_sm_regular">{translate(title)}</Typography>
        <MaintenanceProgressBar colors={[paintOf(color)]} percentage={percentage} />
        <Box flexDirection="row" justifyContent="space-between">
          <Typography variant="body_xs_bold">{translate('WASH.COMMONS.EFFICIENCY.MIN')}</Typography>
          <Typography variant="body_xs_bold">{translate('WASH.COMMONS.EFFICIENCY.MAX')}</Typography>
        </Box>
      </Box>
    );
  });
