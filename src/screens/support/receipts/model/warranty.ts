import { addYears, differenceInCalendarDays } from 'date-fns';
import { isoDay } from '@/app/core/dates';

/** What the law gives on everything that is bought. */
export const LEGAL_YEARS = 2;
const SOON_DAYS = 60;

/** The last day of the warranty. */
export const warrantyEnd = (purchaseDay: string, extraYears = 0): string =>
  isoDay(addYears(`${purchaseDay.slice(0, 10)}T00:00`, LEGAL_YEARS + extraYears));

export type WarrantyState = 'VALID' | 'ENDING' | 'OVER';

export function warrantyState(end: string, now: Date): WarrantyState {
  const days = differenceInCalendarDays(`${end}T00:00`, now);
  if (days < 0) return 'OVER';
  return days <= SOON_DAYS ? 'ENDING' : 'VALID';
}
