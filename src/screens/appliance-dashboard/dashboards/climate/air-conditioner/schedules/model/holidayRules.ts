import { dateOf, timeOfDay } from '@/app/core/dates';
import { atTime, nextRunOf } from '@/scheduling/model/firings';
import { isScheduleInHolidayRange } from '@/scheduling/model/holiday';
import { isEndTimer, type Timed } from '@/scheduling/model/Timed';
import type { HolidayMode } from '@/services/model/records/schedules';

/** Both are ISO 8601. */
export type HolidayTimes = Required<Pick<HolidayMode, 'dateISOstart' | 'dateISOend'>>;

const USUAL_DAYS = 7;

/** A holiday in the past counts as none. */
export function holidayStage({ isActive, dateISOstart, dateISOend }: HolidayMode, now: number) {
  if (!isActive || !(+dateOf(dateISOend) > now)) return 'none';
  return +dateOf(dateISOstart) > now ? 'planned' : 'running';
}

/** The stored holiday, or by default one week from the next full hour. */
export function proposedHoliday(holiday: HolidayMode, now: number): HolidayTimes {
  const { dateISOstart, dateISOend } = holiday;
  if (holidayStage(holiday, now) !== 'none' && dateISOstart && dateISOend) return { dateISOstart, dateISOend };
  const start = new Date(new Date(now).setMinutes(60, 0, 0));
  return { dateISOstart: start.toISOString(), dateISOend: atTime(start, timeOfDay(start), USUAL_DAYS).toISOString() };
}

/** The text key of why it can't be saved. The start may be in the past. */
export function holidayProblem({ dateISOstart, dateISOend }: HolidayTimes, now: number) {
  if (dateOf(dateISOend) <= dateOf(dateISOstart)) return 'AC.HOLIDAY_MODE.ENDS_BEFORE_START';
  return +dateOf(dateISOend) <= now ? 'AC.HOLIDAY_MODE.IS_OVER' : undefined;
}

/** The schedules that are skipped because of the holiday. */
export function heldBackBy({ dateISOstart, dateISOend }: HolidayTimes, schedules: readonly Timed[], now: number) {
  const from = new Date(Math.max(now, +dateOf(dateISOstart)));
  return schedules.filter((schedule) => {
    const run = schedule.isActive && !isEndTimer(schedule) && nextRunOf(schedule, from);
    return (
      run && isScheduleInHolidayRange({ dateISOstart: run.toISOString(), start: schedule.start }, from, dateISOend)
    );
  });
}
