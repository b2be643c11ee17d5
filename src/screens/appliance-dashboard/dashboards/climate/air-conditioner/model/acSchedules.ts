import { weekdayName, weekdayOf } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { atTime, nextTimeOfDay } from '@/scheduling/model/firings';
import { EnumFrequency, getFrequency, isOnce } from '@/scheduling/model/frequency';
import { nextRunOutside } from '@/scheduling/model/holiday';
import { isEndTimer } from '@/scheduling/model/Timed';
import type { AirConditionerSchedule, AirConditionerSchedules, HolidayMode } from '@/services/model/records/schedules';

type Schedule = Pick<
  AirConditionerSchedule,
  'isActive' | 'days' | 'start' | 'end' | 'scheduledProgram' | 'frequency' | 'dateISOstart'
>;

/** Whether the schedule is only skipped because of the holiday. */
const isHeldBack = (schedule: Schedule, now: Date, holiday: HolidayMode | undefined) =>
  !!nextStartOf(schedule, now) && !nextStartOf(schedule, now, holiday);

/** If there are ordinary schedules, maintenance schedules are ignored. A timer that only switches off doesn't count. */
export function checkOneScheduleActive(
  { scheduledPrograms = [], scheduledProgramsMaintenance = [] }: Partial<AirConditionerSchedules>,
  now = new Date(),
  holiday?: HolidayMode,
) {
  const ordinary = scheduledPrograms.filter((schedule) => !isEndTimer(schedule));
  return (ordinary.length > 0 ? ordinary : scheduledProgramsMaintenance).some(
    (schedule) => schedule.isActive === true && !isHeldBack(schedule, now, holiday),
  );
}

/**
 * The next start by its weekdays. `dateISOstart` only matters for a schedule that runs once. A start within the current
 * minute still counts.
 */
export function nextStartOf(schedule: Schedule, now = new Date(), holiday?: HolidayMode): Date | undefined {
  const { isActive, start, days, dateISOstart } = schedule;
  if (!isActive || !start || !days?.length) return undefined;
  const frequency = dateISOstart && isOnce(schedule.frequency) ? EnumFrequency.ONCE : EnumFrequency.WEEKLY;
  return nextRunOutside(holiday, { start, days, dateISOstart, frequency }, now);
}

/** If two start at the same time, the first in the list. */
export function getNextScheduled<Listed extends Schedule>(
  schedules: readonly Listed[] | undefined,
  now = new Date(),
  holiday?: HolidayMode,
) {
  const startOf = (schedule: Listed | null) => (schedule && nextStartOf(schedule, now, holiday)?.getTime()) ?? Infinity;
  return (schedules ?? []).reduce<Listed | null>(
    (next, other) => (startOf(other) < startOf(next) ? other : next),
    null,
  );
}

/** The schedule that has started today and hasn't ended yet. If there are several, the one with the running program. */
export function getCurrentScheduled<Listed extends Schedule>(
  schedules: readonly Listed[] | undefined,
  programKey?: string,
  now = new Date(),
): Listed | undefined {
  const isInTimeWindow = ({ start, end }: Schedule) =>
    !!start && !!end && atTime(now, start) <= now && now <= atTime(now, end);
  const matchesCore = (schedule: Schedule) =>
    !schedule.isActive && !!schedule.days?.includes(weekdayOf(now)) && isInTimeWindow(schedule);
  const current = (schedules ?? []).filter(matchesCore);
  return current.find(({ scheduledProgram }) => !!programKey && scheduledProgram === programKey) ?? current[0];
}

export function nextScheduleProgramBeforeScenario(
  next: Schedule | null,
  timeStart: string | undefined,
  now = new Date(),
  holiday?: HolidayMode,
) {
  const start = next && nextStartOf(next, now, holiday);
  return !!start && !!timeStart && start < nextTimeOfDay(timeStart, now);
}

const singleDays = new Set<string | undefined>([EnumFrequency.ONLY_TODAY, EnumFrequency.ONCE, EnumFrequency.DAILY]);
const listedDays = new Set<string | undefined>([EnumFrequency.EVERY, EnumFrequency.WEEKLY]);

export function getFrequencyText(stored: string | undefined, days: readonly number[] = []) {
  const frequency = getFrequency(stored) ?? stored;
  if (days.length === 2 && days.includes(5) && days.includes(6)) return translate('AC.FREQUENCY_LIST.WEEKDAYS');
  if (days.length !== 7 && singleDays.has(frequency)) return translate('AC.FREQUENCY_LIST.ONLY_TODAY');
  if (days.length === 7 || !listedDays.has(frequency)) return translate('AC.FREQUENCY_LIST.EVERY_DAY');
  const names = days.filter((day) => day >= 0 && day < 7).map((day) => weekdayName(day));
  return translate('AC.FREQUENCY_LIST.EVERY_DAYS', { days: names.join(', ') });
}
