import { numberOf } from '@/app/core/units';

/** What may stand in a field while a number is being typed into it. */
const typed = { price: /^\d{0,6}([.,]\d{0,2})?$/, year: /^\d{0,4}$/ };

export const validateNumberInput = (kind: keyof typeof typed, text: string) => typed[kind].test(text);

/** A comma counts as the decimal point. Null where there is no number. */
export const typedNumber = (text: string): number | null => numberOf(text.replace(',', '.')) ?? null;

const OLDEST = 1800;

/** No year is as good as any that has come. */
export function isVintage(text: string, thisYear = new Date().getFullYear()): boolean {
  const year = typedNumber(text);
  return year === null || (year >= OLDEST && year <= thisYear);
}
