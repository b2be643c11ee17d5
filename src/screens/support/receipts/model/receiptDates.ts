import { dateText, isoDay, type Moment } from '@/app/core/dates';

/** Year, month and day in UTC: a day without a time is the same one in every time zone. */
function partsOf(date: Moment) {
  const [year, month, day] = new Date(date).toISOString().slice(0, 10).split('-');
  return { isoForm: [year, month, day], usualForm: [day, month, year] };
}

/** "12/03/2026". */
export const getDateString = (date: Moment | null | undefined): string | undefined =>
  date ? partsOf(date).usualForm.join('/') : undefined;

/** "12 March 2026". */
export const dayInWords = (date: Moment) =>
  dateText(partsOf(date).isoForm.join('-'), { day: 'numeric', month: 'long', year: 'numeric' });

export const mappedDataRadioGroup = (dates: readonly string[] | undefined) =>
  (dates ?? []).map((value, id) => ({ id, title: value.replaceAll('-', '/'), value }));

/** Whether one of the dates read on a receipt is that of the purchase; of today, where none is known. */
export function isDateIncludePurchaseDate(dates: readonly string[] | undefined, purchaseDate?: Moment): boolean {
  const orders = Object.values(partsOf(purchaseDate || isoDay(new Date())));
  const forms = orders.flatMap((parts) => [parts.join('/'), parts.join('-')]);
  return dates?.some((date) => forms.includes(date)) ?? false;
}

/** A date as it was read, "12/03/2026" or "2026-03-12", as the day that is kept. */
export function dayRead(text: string): string {
  const [first, month, last] = text.split(/[/-]/);
  return first!.length === 4 ? `${first}-${month}-${last}` : `${last}-${month}-${first}`;
}

const isOnCalendar = (day: string) => {
  const date = new Date(day);
  // Some engines take "2026-02-31" for 3 March.
  return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(day);
};

/** "15/03/2026" for a date as it's printed; the month may come first if nothing else makes sense. */
export function dateRead(printed: string): string | undefined {
  const [year, month, day] = dayRead(printed).split('-');
  return getDateString([`${year}-${month}-${day}`, `${year}-${day}-${month}`].find(isOnCalendar));
}
