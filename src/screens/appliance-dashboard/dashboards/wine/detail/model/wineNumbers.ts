import { numberOf, numberText, type Reading } from '@/app/core/units';

/** Valid intermediate texts while a number is being typed. */
const typed = { price: /^(\d{0,6}|[1-9]\d{0,2}[.,]\d{3})([.,]\d{0,2})?$/, year: /^\d{0,4}$/ };

export const validateNumberInput = (kind: keyof typeof typed, text: string) => typed[kind].test(text);

/** A point or comma before exactly three digits separates thousands, any other one decimals. */
const THOUSANDS = /^([1-9]\d{0,2})[.,](?=\d{3}(\D|$))/;

/** Null if the text isn't a number. */
export const typedNumber = (text: string): number | null =>
  numberOf(text.replace(THOUSANDS, '$1').replace(',', '.')) ?? null;

/** The field's initial text, formatted as a person would type it. */
export const priceToType = (price: Reading) => (numberOf(price) === undefined ? '' : numberText(price, 2));

const OLDEST = 1800;

/** An empty year is valid. A future one isn't. */
export function isVintage(text: string, thisYear = new Date().getFullYear()): boolean {
  const year = typedNumber(text);
  return year === null || (year >= OLDEST && year <= thisYear);
}
