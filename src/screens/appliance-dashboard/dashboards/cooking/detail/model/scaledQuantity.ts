import { numberText } from '@/app/core/units';
import { multiplyFraction } from '@/app/frame/utils/model/multiplyFraction';

const signs: Record<string, string | undefined> = { '1/2': '½', '1/4': '¼', '3/4': '¾' };

const commonDivisor = (one: number, other: number): number => (other ? commonDivisor(other, one % other) : one);

/**
 * Converts a quantity for `base` portions to another number of portions. Small results are fractions ("1 ½"), large
 * ones integers. Text that isn't a number is returned unchanged.
 */
export function scaledQuantity(quantity: string | number, portions: number, base: number) {
  const [top = Number.NaN, bottom = 1] = String(quantity).split('/').map(Number);
  const [numerator, denominator] = [top * portions, bottom * base];
  const amount = numerator / denominator;
  if (!Number.isFinite(amount)) return { text: String(quantity) };
  if (amount >= 10 || !Number.isInteger(top)) return { amount, text: numberText(amount, amount >= 10 ? 0 : 2) };
  const divisor = commonDivisor(numerator, denominator);
  // "1 - 1/2" would read as a range, so the dash is removed.
  const parts = multiplyFraction(`1/${denominator / divisor}`, numerator / divisor).split(' - ');
  return { amount, text: parts.map((part) => signs[part] ?? part).join(' ') };
}
