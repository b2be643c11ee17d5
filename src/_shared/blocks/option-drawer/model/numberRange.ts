import type { WheelItem } from '@/_shared/kuv-ui/components/pickers/model/WheelItem';
import { numberText } from '@/app/core/units';

export interface NumberRange {
  min: number;
  max: number;
  step?: number;
}

/** Every step of a range, and its upper end also where no step meets it. */
export function numbersOf({ min, max, step = 1 }: NumberRange): number[] {
  // Tenths don't add up exactly.
  const exact = (value: number) => Number(value.toFixed(6));
  const length = step > 0 ? Math.ceil(exact((max - min) / step)) : 0;
  return [...Array.from({ length }, (_, index) => exact(min + index * step)), max];
}

export const numberItems = (range: NumberRange): WheelItem[] =>
  numbersOf(range).map((value) => ({ value, label: numberText(value, 2) }));

/** What a wheel shows for a value that it doesn't offer. */
export const nearestNumber = (range: NumberRange, value: number): number =>
  numbersOf(range).reduce((best, other) => (Math.abs(other - value) < Math.abs(best - value) ? other : best));
