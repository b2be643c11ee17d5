/*
 * Joins the days of a schedule and its foreign zone into one line. `daysText` prefers weekdays and
 * otherwise names the frequency with its first date; parts that come out empty are dropped before
 * joining.
 */
import { dateOf, dayText, isoDay, weekdaysText, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { atTime } from './firings';
import { getFrequency, getFrequencyString, isDaily, isOnce } from './frequency';
import { homeClock } from './homeClock';
import { getDayString } from './scheduleRows';
import type { Timed } from './Timed';

function dayName(date: Date, today: Moment) {
  // `getDayString` would also give "Yesterday" or a bare weekday, which is ambiguous for a distant
  // date, so it's only asked for today and tomorrow.
  const isNear = [0, 1].some((daysLater) => isoDay(atTime(today, '12:00', daysLater)) === isoDay(date));
  return isNear ? getDayString(date, today) : dayText(date, today);
}

function daysText({ frequency, days = [], dateISOstart, timezoneOffset }: Timed, today: Moment) {
  if (isDaily(frequency)) return [translate('DATES.EVERY_DAY')];
  const weekdays = weekdaysText(days.map(Number));
  if (weekdays && !isOnce(frequency)) return [weekdays];
  const name = getFrequencyString(getFrequency(frequency));
  // The day is that of the home clock: 23:30 UTC on 3 January is already the 4th at UTC+1.
  const first = dateISOstart && homeClock(timezoneOffset).read(dateOf(dateISOstart));
  return [name && translate(name), first ? dayName(first, today) : weekdays];
}

/**
 * On which days a schedule runs: "Every day", "Mon, Wed", "Once · Tomorrow", "Monthly · 3 March". Also names its time
 * zone, if that isn't the phone's.
 */
export function repeatText(schedule: Timed, today: Moment): string {
  const { zone } = homeClock(schedule.timezoneOffset);
  return [...daysText(schedule, today), zone && translate('SCHEDULES.ZONE', { zone })].filter(Boolean).join(' · ');
}
