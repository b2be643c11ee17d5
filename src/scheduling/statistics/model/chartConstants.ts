import type { PeriodUnit } from '@/_shared/blocks/statistics/model/periods';
import { Tabs } from './vocabulary';

/** Sunday comes first here, though Monday is 0 elsewhere. */
export const WEEKS = [
  'GLOBALS.DAY.SUNDAY',
  'GLOBALS.DAY.MONDAY',
  'GLOBALS.DAY.TUESDAY',
  'GLOBALS.DAY.WEDNESDAY',
  'GLOBALS.DAY.THURSDAY',
  'GLOBALS.DAY.FRIDAY',
  'GLOBALS.DAY.SATURDAY',
] as const;

export const MONTH = [
  'GLOBALS.MONTH.JANUARY',
  'GLOBALS.MONTH.FEBRUARY',
  'GLOBALS.MONTH.MARCH',
  'GLOBALS.MONTH.APRIL',
  'GLOBALS.MONTH.MAY',
  'GLOBALS.MONTH.JUNE',
  'GLOBALS.MONTH.JULY',
  'GLOBALS.MONTH.AUGUST',
  'GLOBALS.MONTH.SEPTEMBER',
  'GLOBALS.MONTH.OCTOBER',
  'GLOBALS.MONTH.NOVEMBER',
  'GLOBALS.MONTH.DECEMBER',
] as const;

export const barLooks = {
  WEEKLY: { barWidth: 16, cornerRadius: 8, fontSize: 11 },
  MONTHLY: { barWidth: 6, cornerRadius: 3, fontSize: 7 },
  YEARLY: { barWidth: 10, cornerRadius: 4, fontSize: 9 },
} as const satisfies Record<Tabs, object>;

const tabsByUnit: Partial<Record<PeriodUnit, Tabs>> = { week: Tabs.WEEKLY, month: Tabs.MONTHLY };

export const tabOf = (unit: PeriodUnit): Tabs => tabsByUnit[unit] ?? Tabs.YEARLY;

/** For `usePeriods`: weeks begin on Monday, whatever the language. */
export const ISO_WEEKS = { weekStart: 0 } as const;
