import { startOfMonth, subDays, subMonths } from 'date-fns';
import { columnTotals, type Period } from '@/_shared/blocks/statistics/model/periods';
import { dateOf } from '@/app/core/dates';
import type { Named } from '@/appliances/model/ParameterName';
import { Tabs } from '../../model/vocabulary';

/** The heat pump's compressor, and the electric element that helps it. */
export type Source = 'Cp' | 'Ec';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'energyDate' | `energy${'Days' | 'Months' | 'Total'}${Source}`> {}
}

export const TimeTabs = Tabs;
export type TimeTabs = Tabs;

export const CurrentTimeTabs = { THIS: 'THIS', LAST: 'LAST' } as const;

export const barWidth: Record<TimeTabs, number> = { WEEKLY: 16, MONTHLY: 4, YEARLY: 16 };

export const sources = [
  { source: 'Cp', label: 'HPWH.STATISTICS.HEAT_PUMP', color: 'azure' },
  { source: 'Ec', label: 'HPWH.STATISTICS.ELEMENT', color: 'orangeYellow' },
] as const;

export const meterOf = ({ unit }: Period, source: Source) =>
  `energy${unit === 'year' ? 'Months' : 'Days'}${source}` as const;

/** The kWh of each column. A meter is a list such as "1.4;2;0.3" that ends with the day or month of `energyDate`. */
export function energyIn(period: Period, meter: string | undefined, energyDate: string | undefined): number[] {
  const values = meter?.split(';').toReversed() ?? [];
  const reported = dateOf(energyDate);
  const timeOf = (ago: number) =>
    period.unit === 'year' ? subMonths(startOfMonth(reported), ago) : subDays(reported, ago);
  return columnTotals(
    period,
    values.map((value, ago) => ({ at: timeOf(ago), value })),
  );
}
