import { addYears, differenceInCalendarDays } from 'date-fns';
import { isoDay } from '@/app/core/dates';
import type { Appliance } from '@/appliances/model/Appliance';
import { dayOf } from './dayOf';

/** What we count for everything that is bought. Some countries' laws give more. */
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

export function isWarrantyOver(
  { purchaseDate, extendedWarranty }: Pick<Appliance, 'purchaseDate' | 'extendedWarranty'>,
  now: Date,
) {
  const end = warrantyEnd(purchaseDate, extendedWarranty);
  return !!end && warrantyState(end, now) === 'OVER';
}

/** What an offer of so many years, counted from the purchase, adds to an appliance's record. */
export const offeredWarranty = (years = 0) =>
  years > LEGAL_YEARS ? { extendedWarranty: years - LEGAL_YEARS } : undefined;
