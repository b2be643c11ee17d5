import { demoTariff } from '@/services/clients/SmartgridDemoAnswers';

const HOUR = 60;
const DAY = 24 * HOUR;

/** What a minute of the day costs: the lower, the better for a start. */
type Cost = (minuteOfDay: number) => number;

export const byTheSun: Cost = (minute) => Math.abs(minute - 12 * HOUR);
export const byTheTariff: Cost = (minute) => Number(demoTariff[Math.floor(minute / HOUR)]?.PUN);

/** The best minute from `first` until before `last`: the first one, or a full hour. They count in local time. */
export function bestStart(first: number, last: number, costOf: Cost) {
  let best = first;
  for (let minute = Math.ceil(first / HOUR) * HOUR; minute < last; minute += HOUR)
    if (costOf(minute % DAY) < costOf(best % DAY)) best = minute;
  return best;
}
