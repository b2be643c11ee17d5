/*
 * Builds the `care` and `checkUp` entries of the maintenance tables and turns a `Care` back into
 * the text keys its row shows.
 */
import type { Care, MaintenanceSection } from './MaintenanceSection';

/** A row of a family's table. */
export const care = (
  counter: Care['counter'],
  texts: string,
  icon: Care['icon'],
  more?: Omit<Care, 'kind' | 'counter' | 'texts' | 'icon'>,
): Care => ({ kind: 'care', counter, texts, icon, ...more });

export const checkUp = (...programs: string[]): MaintenanceSection => ({ kind: 'checkUp', cycle: { programs } });

/**
 * Spread into `more`, it makes `careTexts` pick `MAINTENANCE.DAYS_LEFT`; without it, programs are
 * counted.
 */
export const inDays = { per: 'day' } as const;

/** Text keys. */
export const careTexts = ({ texts, per }: Care) => ({
  name: `MAINTENANCE.CARE.${texts}.TITLE`,
  how: `MAINTENANCE.CARE.${texts}.HOW`,
  remainingText: per === 'day' ? 'MAINTENANCE.DAYS_LEFT' : 'MAINTENANCE.PROGRAMS_LEFT',
});
