import { subDays } from 'date-fns';
import { dateOf, dateText, twoDigits, type Moment } from '@/app/core/dates';

/** For a month only every fifth day has a label. */
export const labelStep = (choosedMonth: boolean) => (choosedMonth ? 5 : 1);

export function dayLabel(day: Moment, choosedMonth: boolean) {
  const date = dateOf(day).getDate();
  if (Number.isNaN(date)) return '';
  return choosedMonth ? twoDigits(date) : dateText(day, { weekday: 'short' });
}

/** Seven labels. The last one is today. */
export const dayAxis = (choosedMonth: boolean, today = new Date()) =>
  [6, 5, 4, 3, 2, 1, 0].map((back) => dayLabel(subDays(today, back * labelStep(choosedMonth)), choosedMonth));
