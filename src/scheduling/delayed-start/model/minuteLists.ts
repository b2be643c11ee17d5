import { twoDigits } from '@/app/core/dates';

const isMinute = (value: number | undefined): value is number => value !== undefined && value >= 0 && value <= 59;

const entries = (first: number, last: number, step: number, labelOf: (minute: number) => string) =>
  Array.from({ length: Math.max(0, Math.floor((last - first) / step) + 1) }, (_, index) => {
    const value = first + index * step;
    return { label: labelOf(value), value };
  });

/** The minutes of a picker, from the first to the last: "00", "15", "30", "45". */
export const minuteIncrementToArrayValues = (step: number, first?: number, last?: number) =>
  entries(isMinute(first) ? first : 0, (isMinute(last) && last) || 59, (isMinute(step) && step) || 1, twoDigits);

/** The minutes of an hour that lie whole steps from the anchor, which is the present minute unless it's told. */
export function incrementMinutesToArrayValues(step?: number, anchor?: number) {
  const every = step && step > 0 ? step : 30;
  return entries((anchor || new Date().getMinutes()) % every, 59, every, String);
}

export const incrementOf30MinutesToArrayValues = (anchor?: number) => incrementMinutesToArrayValues(30, anchor);
