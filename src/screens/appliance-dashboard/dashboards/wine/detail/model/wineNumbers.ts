import { numberOf, numberText, type Reading } from '@/app/core/units';

/** Valid intermediate texts while a number is being typed. */
const typed = { price: /^\d{0,6}([.,]\d{0,2})?$/, year: /^\d{0,4}$/ };

export const validateNumberInput = (kind: keyof typeof typed, text: string) => typed[kind].test(text);

/** Accepts a comma as decimal separator. Null if the text isn't a number. */
export const typedNumber = (text: string): number | null => numberOf(text.replace(',', '.')) ?? null;

/** The field's initial text, formatted as a person would type it. */
export const priceToType = (price: Reading) => (numberOf(price) === undefined ? '' : numberText(price, 2));

const OLDEST = 1800;

/** An empty year is valid. A future one isn't. */
export function isVintage(text: string, thisYear = new Date().getFullYear()): boolean {
  const year = typedNumber(text);
  return year === null || (year >= OLDEST && year <= thisYear);
}
