/*
 * Turns a picker's initial data into the starting values of its wheels, in the order in which the
 * wheels stand.
 */
import { calendarDay, localDay } from './dateColumns';
import type { Columns } from './wheelPickerRules';
import type { WheelPickerProps } from './WheelPickerProps';

/** Where the wheels of a picker begin. */
export function firstColumns({ type, initialData = {}, options }: WheelPickerProps): Columns {
  const { initialHour = 0, initialMinute = 0, initialSelectedDate, initialSingle = NaN } = initialData;
  // Without an initial number this is NaN, for which placeInData selects the first item.
  if (type === 'single') return [initialSingle];
  if (type === 'date') {
    const { day, month, year } = calendarDay(initialSelectedDate) ?? localDay(new Date());
    return [day, month, year];
  }
  // With twelve hours, 13 becomes 1 with a last column of 1, and 0 becomes 12 with 0.
  const isClockOf12 = type === 'time' && options?.use12Format;
  return isClockOf12
    ? [initialHour % 12 || 12, initialMinute, Number(initialHour >= 12)]
    : [initialHour, initialMinute, 0];
}
