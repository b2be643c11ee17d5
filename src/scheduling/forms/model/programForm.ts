import { weekdayOf } from '@/app/core/dates';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { nextTimeOfDay, startOfProgram } from '../../model/firings';
import { isOnce, WhFrequency } from '../../model/frequency';
import { homeClock } from '../../model/homeClock';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import type { Timed } from '../../model/Timed';

/** The text key of what is still missing in a water heater's or a robot's form. */
export function programFormProblem(
  { programName, frequency, days, startTime }: SchedulingInfo,
  isSmartTariff: boolean,
) {
  if (!programName) return 'SCHEDULES.CHOOSE_PROGRAM';
  const hasDays = isOnce(frequency) ? days.length === 1 : frequency !== '' && days.length > 0;
  if (!hasDays && !isSmartTariff) return 'SCHEDULES.CHOOSE_DAYS';
  return startTime ? undefined : 'SCHEDULES.CHOOSE_TIME';
}

/** A schedule for the cheap hours runs only once, at the next such time. */
export function scheduledProgramOfForm(
  form: SchedulingInfo,
  type: string,
  isSmartTariff: boolean,
  now = new Date(),
): ScheduledProgram {
  const { programName, hours, minutes, temperature } = form;
  const frequency = isSmartTariff ? WhFrequency.ONCE : form.frequency;
  const days = isSmartTariff ? [weekdayOf(nextTimeOfDay(form.startTime, now))] : form.days;
  return {
    type,
    programName,
    temperature,
    hours,
    minutes,
    days: days.map(String),
    frequency,
    frequencyName: frequency,
    smartTariff: isSmartTariff,
    timezoneOffset: form.timezoneOffset,
  };
}

/** Nobody has chosen the day of a schedule for the cheap hours: switched on again, it starts at the next such time. */
export function switchedOnAgain(program: ScheduledProgram, now = new Date()): ScheduledProgram {
  if (!program.smartTariff) return program;
  const next = nextTimeOfDay(startOfProgram(program), homeClock(program.timezoneOffset, now).read(now));
  return { ...program, days: [String(weekdayOf(next))] };
}

/** Adds the times in the format that the rules in `conflicts.ts` expect. */
export const withTimes = (program: ScheduledProgram): Timed => ({
  ...program,
  start: startOfProgram(program),
  end: endOfProgram(program),
});

export const endOfProgram = ({ hasScheduleRange, hoursEnd, minutesEnd }: ScheduledProgram) =>
  hasScheduleRange ? startOfProgram({ hours: hoursEnd, minutes: minutesEnd }) : undefined;
