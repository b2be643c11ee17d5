import { addDays, addMonths, startOfMonth } from 'date-fns';
import { dateOf, dateText, isoDay, type Moment } from '@/app/core/dates';

export const FridgeDoorPeriods = { WEEK: 'week', MONTH: 'month' } as const;
export type FridgeDoorPeriods = (typeof FridgeDoorPeriods)[keyof typeof FridgeDoorPeriods];

const FLOOR = 15;

/** A bar's height, and the offset of its top from the axis. `scale` covers both sides of the axis. */
export function getBarParams(value: number, isFloored: boolean, scale: (value: number) => number) {
  if (!isFloored) return { barHeight: scale(value) / 2, barY: scale(-value) / 2 };
  const barHeight = 1.05 * Math.max(value, FLOOR);
  return { barHeight, barY: -barHeight };
}

export function getDisabledArrows(series: readonly { date: string }[], date: string) {
  const right = series.at(-1)?.date === date;
  return { left: !right && series[0]?.date === date, right };
}

export const getInitials = (date: Moment, period: FridgeDoorPeriods) =>
  dateText(date, period === FridgeDoorPeriods.MONTH ? { month: 'short' } : { weekday: 'short' });

export const modifyDate = (direction: 'left' | 'right', date: Moment) =>
  isoDay(addDays(dateOf(date), direction === 'left' ? -7 : 7));

/** `count` points with a value of 0, up to the current day or month, oldest first. */
export function getMockOpenDoorData(count: number, period: FridgeDoorPeriods, today: Moment = Date.now()) {
  const before = (steps: number) =>
    period === FridgeDoorPeriods.WEEK ? addDays(dateOf(today), -steps) : addMonths(startOfMonth(dateOf(today)), -steps);
  return Array.from({ length: count + 1 }, (_, index) => {
    const day = before(count - index);
    return { date: isoDay(day), max: 0, timestamp: Math.floor(day.getTime() / 1000) };
  });
}
