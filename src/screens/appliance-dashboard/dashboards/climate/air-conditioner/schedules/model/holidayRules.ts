import { dateOf, timeOfDay } from '@/app/core/dates';
import { atTime, nextRunOf } from '@/scheduling/model/firings';
import { isScheduleInHolidayRange } from '@/scheduling/model/holiday';
import { isEndTimer, type Timed } from '@/scheduling/model/Timed';
import type { HolidayMode } from '@/services/model/records/schedules';

/** ISO 8601, both. */
export type HolidayTimes = Required<Pick<HolidayMode, 'dateISOstart' | 'dateISOend'>>;

const USUAL_DAYS = 7;

/** One that is over counts as none. */
export function holidayStage({ isActive, dateISOstart, dateISOend }: HolidayMode, now: number) {
  if (!isActive || !(+dateOf(dateISOend) > now)) return 'none';
  return +dateOf(dateISOstart) > now ? 'planned' : 'running';
}

/** The holiday that is set; else a week from the next full hour. */
export function proposedHoliday(holiday: HolidayMode, now: number): HolidayTimes {
  const { dateISOstart, dateISOend } = holiday;
  if (holidayStage(holiday, now) !== 'none' && dateISOstart && dateISOend) return { dateISOstart, dateISOend };
  const start = new Date(new Date(now).setMinutes(60, 0, 0));
  return { dateISOstart: start.toISOString(), dateISOend: atTime(start, timeOfDay(start), USUAL_DAYS).toISOString() };
}

/** The key of why it can't be saved. A holiday may have begun already. */
export function holidayProblem({ dateISOstart, dateISOend }: HolidayTimes, now: number) {
  if (dateOf(dateISOend) <= dateOf(dateISOstart)) return 'AC.HOLIDAY_MODE.ENDS_BEFORE_START';
  return +dateOf(dateISOend) <= now ? 'AC.HOLIDAY_MODE.IS_OVER' : undefined;
}

/** The schedules that would start during the holiday. */
export function heldBackBy({ dateISOstart, dateISOend }: HolidayTimes, schedules: readonly Timed[], now: number) {
  const from = new Date(Math.max(now, +dateOf(dateISOstart)));
  return schedules.filter((schedule) => {
    const run = schedule.isActive && !isEndTimer(schedule) && nextRunOf(schedule, from);
    return (
      run && isScheduleInHolidayRange({ dateISOstart: run.toISOString(), start: schedule.start }, from, dateISOend)
    );
  });
}
