/*
 * Sorts what was read on a receipt into a question or message about its dates. The number of dates
 * found becomes an event name that can travel with the navigation. Later that name, the dates
 * themselves and the known day of purchase decide together which dialog is due, or that none is.
 */
import type { Moment } from '@/app/core/dates';
import { isDateIncludePurchaseDate } from './receiptDates';

/** How many dates were read on the pictures of a receipt. */
export const EventFromNav = {
  NO_DATE_RECOGNIZED: 'MyReceiptsCamera/NO_DATE_RECOGNIZED',
  MULTIPLE_DATE_RECOGNIZED: 'MyReceiptsCamera/MULTIPLE_DATE_RECOGNIZED',
  SINGLE_DATE_RECOGNIZED: 'MyReceiptsCamera/SINGLE_DATE_RECOGNIZED',
} as const;
export type EventFromNav = (typeof EventFromNav)[keyof typeof EventFromNav];

export const WarningModalType = {
  PURCHASE_ERROR: 'warningModal/PURCHASE_ERROR',
  PURCHASE_SINGLE_DATE: 'warningModal/PURCHASE_SINGLE_DATE',
  PURCHASE_MULTIPLE_DATE: 'warningModal/PURCHASE_MULTIPLE_DATE',
  PURCHASE_MANUALLY: 'warningModal/PURCHASE_MANUALLY',
  DELETE_RECEIPT: 'warningModal/DELETE_RECEIPT',
} as const;
export type WarningModalType = (typeof WarningModalType)[keyof typeof WarningModalType];

export function eventFor({ length }: readonly string[]): EventFromNav {
  if (length === 0) return EventFromNav.NO_DATE_RECOGNIZED;
  return length === 1 ? EventFromNav.SINGLE_DATE_RECOGNIZED : EventFromNav.MULTIPLE_DATE_RECOGNIZED;
}

export interface ReadReceipt {
  navigationEventName?: string;
  currentRecognizeDate?: readonly string[];
  /** Told by the owner, when the appliance was added or later. */
  purchaseDateAtEndEnroll?: Moment;
}

/** What a person has to be asked or told about the dates on their receipt. */
export function warningFor(read: ReadReceipt): WarningModalType | undefined {
  const { navigationEventName, currentRecognizeDate, purchaseDateAtEndEnroll } = read;
  // Comes before the look at the event, as a match settles the matter. Without a known day,
  // today's counts: a receipt read as 12/03/2026 on 12 March 2026 needs no dialog. Undefined dates
  // match nothing.
  if (isDateIncludePurchaseDate(currentRecognizeDate, purchaseDateAtEndEnroll)) return undefined;
  switch (navigationEventName) {
    case EventFromNav.NO_DATE_RECOGNIZED:
      return purchaseDateAtEndEnroll ? WarningModalType.PURCHASE_ERROR : WarningModalType.PURCHASE_MANUALLY;
    case EventFromNav.SINGLE_DATE_RECOGNIZED:
      return WarningModalType.PURCHASE_SINGLE_DATE;
    case EventFromNav.MULTIPLE_DATE_RECOGNIZED:
      return WarningModalType.PURCHASE_MULTIPLE_DATE;
    // The event is a plain string, so an absent or foreign name ends here, without a dialog.
    default:
      return undefined;
  }
}
