import { addYears, differenceInCalendarDays } from 'date-fns';
import { isoDay } from '@/app/core/dates';
import { dayOf } from '@/screens/home/receipts/model/dayOf';

/** What the law gives on everything that is bought. */
export const LEGAL_YEARS = 2;
const SOON_DAYS = 60;

/** The last day of the warranty; undefined without a day of purchase. */
export function warrantyEnd(purchaseDate: string | undefined, extraYears = 0): string | undefined {
  const day = dayOf(purchaseDate);
  return day && isoDay(addYears(`${day}T00:00`, LEGAL_YEARS + extraYears));
}

export type WarrantyState = 'VALID' | 'ENDING' | 'OVER';

export function warrantyState(end: string, now: Date): WarrantyState {
  const days = differenceInCalendarDays(`${end}T00:00`, now);
  if (days < 0) return 'OVER';
  return days <= SOON_DAYS ? 'ENDING' : 'VALID';
}
