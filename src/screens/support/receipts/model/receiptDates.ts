import { dateText, isoDay, type Moment } from '@/app/core/dates';
import { dayOf } from './dayOf';

/** "12/03/2026". */
export const getDateString = (date: Moment | null | undefined): string | undefined =>
  dayOf(date)?.split('-').toReversed().join('/');

/** "12 March 2026". */
export const dayInWords = (date: Moment) => dateText(dayOf(date), { day: 'numeric', month: 'long', year: 'numeric' });

export const mappedDataRadioGroup = (dates: readonly string[] | undefined) =>
  (dates ?? []).map((value, id) => ({ id, title: value.replaceAll('-', '/'), value }));

/** Whether one of the dates read on a receipt is that of the purchase; of today, where none is known. */
export function isDateIncludePurchaseDate(dates: readonly string[] | undefined, purchaseDate?: Moment): boolean {
  const parts = (dayOf(purchaseDate) ?? isoDay(new Date())).split('-');
  const forms = [parts, parts.toReversed()].flatMap((order) => [order.join('/'), order.join('-')]);
  return dates?.some((date) => forms.includes(date)) ?? false;
}
