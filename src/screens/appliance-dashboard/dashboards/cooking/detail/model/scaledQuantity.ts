import { numberText } from '@/app/core/units';
import { multiplyFraction } from '@/app/frame/utils/model/multiplyFraction';

const signs: Record<string, string | undefined> = { '1/2': '½', '1/4': '¼', '3/4': '¾' };

const commonDivisor = (one: number, other: number): number => (other ? commonDivisor(other, one % other) : one);

/**
 * A quantity that was weighed for `base` portions, for so many others. Small ones come as fractions, "1 ½", and
 * large ones whole. What is no number stays as it is.
 */
export function scaledQuantity(quantity: string | number, portions: number, base: number) {
  const [top = Number.NaN, bottom = 1] = String(quantity).split('/').map(Number);
  const [numerator, denominator] = [top * portions, bottom * base];
  const amount = numerator / denominator;
  if (!Number.isFinite(amount)) return { text: String(quantity) };
  if (amount >= 10 || !Number.isInteger(top)) return { amount, text: numberText(amount, amount >= 10 ? 0 : 2) };
  const divisor = commonDivisor(numerator, denominator);
  // With its dash a mixed number would read as a range.
  const parts = multiplyFraction(`1/${denominator / divisor}`, numerator / divisor).split(' - ');
  return { amount, text: parts.map((part) => signs[part] ?? part).join(' ') };
}
