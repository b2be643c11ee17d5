import { formOfItem, freshForm } from '@/scheduling/forms/model/loadForm';
import type { ScheduleItem } from '@/scheduling/forms/model/ScheduleItem';
import { isOnce, RobotFrequency } from '@/scheduling/model/frequency';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { EVERY_WEEK } from './weeks';

/** The form's state for a scheduled cleaning. */
export interface RobotSchedule extends SchedulingInfo {
  /** Undefined for a new one. */
  id?: ScheduledProgram['id'];
  /** Whether it's enabled. By default a stored one stays as it is. */
  isActive?: boolean;
  /** The form as it was opened: a stored schedule only gets what has changed since. */
  opened?: SchedulingInfo;
}

export const formOf = (item: ScheduleItem | undefined): SchedulingInfo => ({
  ...(item ? formOfItem(item) : freshForm()),
  // Selected before the frequency, the days would be lost or refused without one. A stored schedule may lack its name.
  frequency: item?.frequencyName || (isOnce(item?.frequency) ? RobotFrequency.ONE_TIME : RobotFrequency.ON_DAYS),
  rooms: item?.rooms ?? [],
  weeks: item?.weeks || EVERY_WEEK,
  startDate: item?.startDate ?? '',
  endDate: item?.endDate ?? '',
});

/** Converts the form to the service's format. A single cleaning has no interval, and no first and last day. */
export function scheduledProgramOf(form: SchedulingInfo): ScheduledProgram {
  const { programName, options, rooms = [], frequency, days, hours, minutes, weeks, startDate, endDate } = form;
  const season = isOnce(frequency) ? { weeks: '', startDate: '', endDate: '' } : { weeks, startDate, endDate };
  return {
    type: 'RVC',
    programName,
    options,
    rooms,
    hours,
    minutes,
    days: days.map(String),
    frequency,
    frequencyName: frequency,
    timezoneOffset: form.timezoneOffset,
    ...season,
  };
}
