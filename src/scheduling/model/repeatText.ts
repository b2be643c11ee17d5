import { dayText, isoDay, weekdaysText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { atTime } from './firings';
import { getFrequency, getFrequencyString, isDaily, isOnce } from './frequency';
import { getDayString } from './scheduleRows';
import type { Timed } from './Timed';

function dayName(date: string, now: Date) {
  const isNear = [0, 1].some((daysLater) => isoDay(atTime(now, '12:00', daysLater)) === isoDay(date));
  return isNear ? getDayString(date, now) : dayText(date, now);
}

/** On which days a schedule runs: "Every day", "Mon, Wed", "Once · Tomorrow", "Monthly · 3 March". */
export function repeatText({ frequency, days = [], dateISOstart }: Timed, now = new Date()): string {
  if (isDaily(frequency)) return translate('DATES.EVERY_DAY');
  const weekdays = weekdaysText(days.map(Number));
  if (weekdays && !isOnce(frequency)) return weekdays;
  const name = getFrequencyString(getFrequency(frequency));
  return [name && translate(name), dateISOstart ? dayName(dateISOstart, now) : weekdays].filter(Boolean).join(' · ');
}
