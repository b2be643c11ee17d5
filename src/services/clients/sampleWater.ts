import { format, subDays } from 'date-fns';
import type { WaterTrackingDay } from '../model/widgetEndpoints';

export const waterDate = (date = new Date()) => format(date, 'yyyy-MM-dd');

/** Glasses of 250 ml per day. 0 means that there is no entry. */
const glasses = [3, 9, 7, 8, 10, 6, 8, 9, 0, 5, 8, 11, 7, 8, 4, 9, 6];

/** Ten weeks until this morning. The goal was raised three weeks ago. */
export const sampleWater = (): WaterTrackingDay[] =>
  Array.from({ length: 70 }, (_, ago) => ({
    date: waterDate(subDays(new Date(), ago)),
    goal: ago < 19 ? 2000 : 1750,
    amount: 250 * (glasses[ago % glasses.length] ?? 0),
  }))
    .filter(({ amount }) => amount > 0)
    .toReversed();

/** Today's record after a change. A new day starts at 0, with the last goal. */
export function changedToday(
  days: readonly WaterTrackingDay[],
  change: { goal?: number; quantity?: number },
): WaterTrackingDay {
  const date = waterDate();
  const last = days.at(-1);
  const amount = last?.date === date ? last.amount : 0;
  return { date, goal: change.goal ?? last?.goal ?? 2000, amount: change.quantity ?? amount };
}

export const waterReport = (days: readonly WaterTrackingDay[], startDate: string, endDate: string) => ({
  result: days.filter(({ date }) => date >= startDate && date <= endDate),
  existPreviousData: days.some(({ date }) => date < startDate),
});
