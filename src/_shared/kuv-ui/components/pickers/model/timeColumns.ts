import { twoDigits } from '@/app/core/dates';
import type { WheelItem } from './WheelItem';

const MINUTES_OF_HOUR = 60;

/** The minutes that an hour offers when times lie on a grid that begins at a start time. */
export function getAvailableMinutes(
  startHour: number,
  startMinute: number,
  currentHour: number,
  step: number,
  highestHour = 23,
): WheelItem[] {
  const start = startHour * MINUTES_OF_HOUR + startMinute;
  const day = (highestHour + 1) * MINUTES_OF_HOUR;
  const count = step > 0 && day < Infinity ? Math.ceil(day / step) : 0;
  const minutes =
    step === MINUTES_OF_HOUR
      ? [startMinute]
      : Array.from({ length: count }, (_, index) => (start + index * step) % day)
          .filter((instant) => Math.floor(instant / MINUTES_OF_HOUR) === currentHour)
          .map((instant) => instant % MINUTES_OF_HOUR)
          .sort((a, b) => a - b);
  return minutes.map((value) => ({ value, label: twoDigits(value) }));
}
