/*
 * Holds the bar sizes for the three tabs and finds the tab that belongs to a period's unit.
 */
import type { PeriodUnit } from '@/_shared/blocks/statistics/model/periods';
import { Tabs } from './vocabulary';

export const barLooks = {
  WEEKLY: { barWidth: 16, cornerRadius: 8, fontSize: 11 },
  MONTHLY: { barWidth: 6, cornerRadius: 3, fontSize: 7 },
  YEARLY: { barWidth: 10, cornerRadius: 4, fontSize: 9 },
} as const satisfies Record<Tabs, object>;

const tabsByUnit: Partial<Record<PeriodUnit, Tabs>> = { week: Tabs.WEEKLY, month: Tabs.MONTHLY };

/**
 * A unit other than week or month gets the yearly look, so a new `PeriodUnit` compiles without an
 * entry above.
 */
export const tabOf = (unit: PeriodUnit): Tabs => tabsByUnit[unit] ?? Tabs.YEARLY;

/** For `usePeriods`: weeks begin on Monday, whatever the language. */
export const ISO_WEEKS = { weekStart: 0 } as const;
