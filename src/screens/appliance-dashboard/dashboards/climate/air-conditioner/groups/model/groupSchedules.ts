import { isoDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { atTime } from '@/scheduling/model/firings';
import { nextRunOfAny } from '@/scheduling/model/holiday';
import type { GroupSchedule, HolidayMode } from '@/services/model/records/schedules';
import type { GroupStatus } from './GroupStatus';

/** Only compares the day of `dateISOstart`, so for a repeating schedule that has to be the day of its next run. */
export const isScheduleActive = ({ isActive, start, dateISOstart, days }: GroupSchedule, now = new Date()) =>
  !!isActive && !!start && !!dateISOstart && !!days && isoDay(dateISOstart) >= isoDay(now);

/** The schedules that will still run, in order of their next run, which is set as their start. */
export const comingRuns = (
  schedules: readonly GroupSchedule[],
  now = new Date(),
  holidays: readonly (HolidayMode | undefined)[] = [undefined],
) =>
  schedules
    .map((schedule) => ({ ...schedule, dateISOstart: nextRunOfAny(holidays, schedule, now)?.toISOString() ?? '' }))
    .filter((run) => isScheduleActive(run, now))
    .sort((one, other) => one.dateISOstart.localeCompare(other.dateISOstart));

/** All runs since the start of today, including those that have already started. `dateISOstart` is a local day. */
export const runsSinceMorning = (schedules: readonly GroupSchedule[], now = new Date()) =>
  comingRuns(schedules, atTime(now, '00:00')).map((run) => ({ ...run, dateISOstart: isoDay(run.dateISOstart) }));

/**
 * For a waiting group the start and end of its schedule, for a running one the time when its schedule ends. `time` is
 * "HH:mm".
 */
export function getSubtitleForRunningCycleWithEnd(
  schedules: readonly GroupSchedule[],
  time: string,
  programName: string | undefined,
  status: GroupStatus,
  now = new Date(),
) {
  const isWaiting = status === 'SCHEDULED';
  const runsProgram = ({ command }: GroupSchedule) => command?.programName === programName;
  function counts(schedule: GroupSchedule) {
    const { isActive, start = '', end, dateISOstart } = schedule;
    const endsLater = !!end && end > time;
    if (!isActive) return false;
    if (isWaiting) return endsLater;
    if (dateISOstart?.slice(0, 10) !== isoDay(now)) return false;
    return start > time || (endsLater && runsProgram(schedule));
  }

  const found = schedules.find(counts);
  if (!found?.end) return undefined;
  const end = timeText(found.end);
  if (isWaiting && found.start) return translate('OV.HEADER_STATUS.START_END', { start: timeText(found.start), end });
  if (status !== 'WORKING' || !runsProgram(found)) return undefined;
  const today = translate('WASHING_CMD&CTRL.APPLIANCE_ACTIVITY.TODAY');
  return translate('AC.PROGRAM_SCHEDULE.END_SCHEDULE', { day_end: today, time_end: end });
}
