import { twoDigits } from '@/app/core/dates';
import type { WheelItem } from './WheelItem';

export const formatNumbersSlotMachineData = (numbers: readonly number[]): WheelItem[] =>
  numbers.map((value) => ({ value, label: twoDigits(value) }));

/** The numbers of a range in steps. The maximum is always included, even if it isn't a multiple of the step. */
export function calcIncrementedNumbersSlotMachineData(min: number, max: number, increment = 1, withNegatives = false) {
  const low = withNegatives ? min : Math.max(0, min);
  const high = Math.round(withNegatives ? max : Math.max(0, max));
  const step = increment > 0 ? increment : 1;
  const numbers: number[] = [];
  if (high === Infinity) return [];
  for (let number = low; number <= high; number++) {
    if (number === low || number === high || Number.isInteger((number - low) / step)) numbers.push(number);
  }
  return formatNumbersSlotMachineData(numbers);
}

/** What a clock of twelve hours calls an hour from 0 to 23. */
export const generate12HLabel = (hour: number) => (hour === 0 ? 12 : hour > 12 ? hour - 12 : hour);

/** The index of a value in a list: that of its own item, else of the closest number, else 0. */
export function placeInData<Value>(data: readonly WheelItem<Value>[], value: Value | undefined): number {
  const place = data.findIndex((item) => item.value === value);
  if (place >= 0 || typeof value !== 'number' || Number.isNaN(value)) return Math.max(0, place);
  const distances = data.map((item) => Math.abs(Number(item.value) - value));
  return Math.max(0, distances.indexOf(Math.min(...distances)));
}
