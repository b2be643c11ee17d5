import { subDays } from 'date-fns';
import { dateOf, dateText, twoDigits, type Moment } from '@/app/core/dates';

/** In a month every fifth day is named. */
export const labelStep = (choosedMonth: boolean) => (choosedMonth ? 5 : 1);

export function dayLabel(day: Moment, choosedMonth: boolean) {
  const date = dateOf(day).getDate();
  if (Number.isNaN(date)) return '';
  return choosedMonth ? twoDigits(date) : dateText(day, { weekday: 'short' });
}

/** Seven labels that end with today. */
export const dayAxis = (choosedMonth: boolean, today = new Date()) =>
  [6, 5, 4, 3, 2, 1, 0].map((back) => dayLabel(subDays(today, back * labelStep(choosedMonth)), choosedMonth));
