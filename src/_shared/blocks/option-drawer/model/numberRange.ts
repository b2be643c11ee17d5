import type { WheelItem } from '@/_shared/kuv-ui/components/pickers/model/WheelItem';
import { numberText } from '@/app/core/units';

export interface NumberRange {
  min: number;
  max: number;
  step?: number;
  /** The only numbers, if they aren't evenly spaced. */
  values?: readonly number[];
}

/** All steps of a range. The maximum is always included, even if it isn't a multiple of the step. */
export function numbersOf({ min, max, step = 1, values }: NumberRange): readonly number[] {
  if (values) return values;
  // Removes floating-point errors: steps of 0.1 don't add up exactly.
  const exact = (value: number) => Number(value.toFixed(6));
  const length = step > 0 ? Math.ceil(exact((max - min) / step)) : 0;
  return [...Array.from({ length }, (_, index) => exact(min + index * step)), max];
}

export const numberItems = (range: NumberRange): WheelItem[] =>
  numbersOf(range).map((value) => ({ value, label: numberText(value, 2) }));

/** The option that a wheel shows for a value outside its steps. */
export const nearestNumber = (range: NumberRange, value: number): number =>
  numbersOf(range).reduce((best, other) => (Math.abs(other - value) < Math.abs(best - value) ? other : best));
