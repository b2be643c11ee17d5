import { numberText } from '@/app/core/units';
import { multiplyFraction } from '@/app/frame/utils/model/multiplyFraction';

const signs: Record<string, string | undefined> = { '1/2': '½', '1/4': '¼', '3/4': '¾' };
const fractionOf = (sign: string) => Object.keys(signs).find((fraction) => signs[fraction] === sign);

const commonDivisor = (one: number, other: number): number => (other ? commonDivisor(other, one % other) : one);

/** Reads "2", "2.5", "2,5", "3/4", "½", "1 1/2" or "1½". "1,250" isn't read, as it may be either number. */
function fractionIn(text: string) {
  const written = text.replace(/[½¼¾]/, (sign) => ` ${fractionOf(sign)}`).trim();
  const [, whole = 0, top = written.replace(/,(?=\d\d?$)/, '.') || Number.NaN, bottom = 1] =
    /^(?:(\d+) +)?(\d+)\/(\d+)$/.exec(written) ?? [];
  return { top: Number(whole) * Number(bottom) + Number(top), bottom: Number(bottom) };
}

function scaledNumber(quantity: string, portions: number, base: number) {
  const { top, bottom } = fractionIn(quantity);
  const [numerator, denominator] = [top * portions, bottom * base];
  const amount = numerator / denominator;
  if (!Number.isFinite(amount)) return undefined;
  const digits = amount >= 10 && portions !== base ? 0 : 2;
  if (amount >= 10 || !Number.isInteger(top)) return { amount, text: numberText(amount, digits) };
  const divisor = commonDivisor(numerator, denominator);
  // "1 - 1/2" would read as a range, so the dash is removed.
  const parts = multiplyFraction(`1/${denominator / divisor}`, numerator / divisor).split(' - ');
  return { amount, text: parts.map((part) => signs[part] ?? part).join(' ') };
}

/**
 * Converts a quantity for `base` portions to another number of portions, a range such as "1-2" at both ends. Small
 * results are fractions ("1 ½"), large ones integers, unless they are as written. Text that isn't a number is returned unchanged.
 */
export function scaledQuantity(
  quantity: string | number,
  portions: number,
  base: number,
): { text: string; amount?: number } {
  const ends = String(quantity).split(/[-–]/, 3);
  const scaled = ends.flatMap((end) => scaledNumber(end, portions, base) ?? []);
  const isRead = scaled.length === ends.length && ends.length < 3;
  return isRead
    ? { text: scaled.map(({ text }) => text).join('–'), amount: scaled.at(-1)?.amount }
    : { text: String(quantity) };
}
