import { minutesOfTime, timeOfDay, weekdayOf } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import type { AirConditionerSchedule } from '@/services/model/records/schedules';

type Schedule = Pick<AirConditionerSchedule, 'isActive' | 'start' | 'days'>;

/** In order of precedence. */
export type ScheduleLists = readonly [ofGroup: Schedules, smartEnergy: Schedules, own: Schedules];
type Schedules = readonly Schedule[];

export interface AcSchedule {
  title: string;
  /** "HH:mm". */
  subtitle: string;
  badge: string | null;
}

/** The next start today; if there is none, one that has already passed today, or one tomorrow before this time. */
function nextStart(schedules: Schedules, now: number) {
  const today = weekdayOf(now);
  const startsOn = (day: number) =>
    schedules.flatMap(({ start, days }) => (start && (!days?.length || days.includes(day)) ? [start] : [])).sort();
  const isAhead = (start: string) => start >= timeOfDay(now);
  const todays = startsOn(today);
  return todays.find(isAhead) ?? todays[0] ?? startsOn((today + 1) % 7).find((start) => !isAhead(start));
}

/**
 * The schedule line for an air conditioner that is off: a countdown to today's next start, or a note that there are
 * schedules.
 */
export function acScheduleOf(lists: ScheduleLists, now: number): AcSchedule | null {
  const active = lists.map((list) => list.filter(({ isActive }) => isActive)).find((list) => list.length > 0);
  if (!active) return null;
  const start = nextStart(active, now);
  if (!start) return { title: translate('AC.DASHBOARD.SCHEDULED'), subtitle: '', badge: null };
  const minutes = minutesOfTime(start) - minutesOfTime(timeOfDay(now));
  if (minutes < 0) return null;
  return {
    title: translate('AC.GROUP.SCHEDULED_IN_24H_TITLE'),
    subtitle: start,
    badge: `${hoursAndMinutes(minutes)} ${translate('AC.GROUP.SCHEDULED_TO_START')}`,
  };
}
