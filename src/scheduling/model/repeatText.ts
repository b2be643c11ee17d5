import { dayText, isoDay, weekdaysText, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { atTime } from './firings';
import { getFrequency, getFrequencyString, isDaily, isOnce } from './frequency';
import { getDayString } from './scheduleRows';
import type { Timed } from './Timed';

function dayName(date: string, today: Moment) {
  const isNear = [0, 1].some((daysLater) => isoDay(atTime(today, '12:00', daysLater)) === isoDay(date));
  return isNear ? getDayString(date, today) : dayText(date, today);
}

/** On which days a schedule runs: "Every day", "Mon, Wed", "Once · Tomorrow", "Monthly · 3 March". */
export function repeatText({ frequency, days = [], dateISOstart }: Timed, today: Moment): string {
  if (isDaily(frequency)) return translate('DATES.EVERY_DAY');
  const weekdays = weekdaysText(days.map(Number));
  if (weekdays && !isOnce(frequency)) return weekdays;
  const name = getFrequencyString(getFrequency(frequency));
  return [name && translate(name), dateISOstart ? dayName(dateISOstart, today) : weekdays].filter(Boolean).join(' · ');
}
