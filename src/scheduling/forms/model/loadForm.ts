/*
 * Builds the form's state from stored schedules, from programs of detail screens, or from nothing.
 * `formOfItem` fills the gaps with empty values, `formOfAcSchedule` replaces what air conditioners
 * store differently, and `formOfGroupSchedule` first reshapes a group's record to go through the
 * latter.
 */
import { isoDay } from '@/app/core/dates';
import type { GroupSchedule } from '@/services/model/records/schedules';
import { isProgramNameUV, uvTypeOf } from '../../model/acPrograms';
import { startOfProgram } from '../../model/firings';
import { getFrequency, getFrequencyString } from '../../model/frequency';
import { homeClock } from '../../model/homeClock';
import { emptySchedulingInfo, type SchedulingInfo } from '../../model/schedulingInfo';
import type { ScheduleItem } from './ScheduleItem';

/** The form for a water heater's or a robot's stored schedule, or for a program from a detail screen. */
export const formOfItem = (item: ScheduleItem): SchedulingInfo => ({
  programName: item.programName ?? '',
  originalProgramName: item.originalProgramName ?? '',
  favouriteName: item.favouriteName || item.favoriteName,
  options: { powerMode: '', fullAndGo: false, edgeStatus: false, ...item.options },
  frequency: item.frequencyName ?? '',
  days: (item.days ?? []).map(Number),
  date: '',
  startTime: item.hours === undefined ? '' : startOfProgram(item),
  temperature: item.temperature ?? 0,
  active: item.active ?? false,
  hours: item.hours ?? 0,
  minutes: item.minutes ?? 0,
  aCOptions: item.aCOptions ?? {},
  programUVType: item.programUVType || uvTypeOf(item.programName),
  time: { startTime: '', endTime: '', ...item.time },
  timezoneOffset: item.timezoneOffset,
});

export function formOfAcSchedule(item: ScheduleItem): SchedulingInfo {
  // A UV program is stored under its type, so one name fills both `programName` and
  // `programUVType`. The date is read on the home's clock, because near midnight the device's time
  // zone could give another day. A null end becomes '', which the form uses for no end time.
  const { scheduledProgram = '', setupStart, frequency, dateISOstart, start, end, timezoneOffset } = item;
  return {
    ...formOfItem(item),
    programName: scheduledProgram,
    programUVType: isProgramNameUV(scheduledProgram) ? scheduledProgram : '',
    favouriteName: setupStart?.favouriteName,
    aCOptions: setupStart?.parameters ?? {},
    setupStart,
    frequency: getFrequencyString(getFrequency(frequency)),
    date: dateISOstart ? isoDay(homeClock(timezoneOffset).read(new Date(dateISOstart))) : '',
    time: { startTime: start ?? '', endTime: end ?? '' },
  };
}

/**
 * A group keeps the program's name among the command's values. It's taken out here, so that the
 * rest can serve as `aCOptions`.
 */
export function formOfGroupSchedule({ command: { programName, ...parameters } = {}, ...times }: GroupSchedule) {
  return formOfAcSchedule({ ...times, scheduledProgram: programName, setupStart: { parameters } });
}

export const freshForm = () => emptySchedulingInfo(new Date());
