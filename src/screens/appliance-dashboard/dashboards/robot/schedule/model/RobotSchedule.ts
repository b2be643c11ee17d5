import { formOfItem, freshForm } from '@/scheduling/forms/model/loadForm';
import type { ScheduleItem } from '@/scheduling/forms/model/ScheduleItem';
import { isOnce } from '@/scheduling/model/frequency';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { EVERY_WEEK } from './weeks';

/** A cleaning that is planned, as its form holds it. */
export interface RobotSchedule extends SchedulingInfo {
  /** Of a stored one. */
  id?: ScheduledProgram['id'];
  /** It may rest without being deleted. */
  isActive: boolean;
}

export const formOf = (item: ScheduleItem | undefined): SchedulingInfo => ({
  ...(item ? formOfItem(item) : freshForm()),
  rooms: item?.rooms ?? [],
  weeks: item?.weeks || EVERY_WEEK,
  startDate: item?.startDate ?? '',
  endDate: item?.endDate ?? '',
});

/** A single cleaning has no rhythm, and neither a first nor a last day. */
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
    ...season,
  };
}
