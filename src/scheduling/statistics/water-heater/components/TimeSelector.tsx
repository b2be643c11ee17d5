import { PeriodSwitch } from '@/_shared/blocks/statistics/PeriodSwitch';
import type { Periods } from '@/_shared/blocks/statistics/usePeriods';

/** The heater remembers the present period and the one before, no more. */
export const TimeSelector = ({ periods }: { periods: Periods }) => (
  <PeriodSwitch periods={periods} hasEarlier={periods.period.offset === 0} />
);
