import { PeriodSwitch } from '@/_shared/blocks/statistics/PeriodSwitch';
import type { Periods } from '@/_shared/blocks/statistics/usePeriods';
import { translate } from '@/app/core/translate';

/** Only the current and the previous period, as the heater stores no more. */
export const TimeSelector = ({ periods }: { periods: Periods }) => (
  <PeriodSwitch
    periods={periods}
    hasEarlier={periods.period.offset === 0}
    noEarlierReason={translate('STATISTICS.NO_OLDER')}
  />
);
