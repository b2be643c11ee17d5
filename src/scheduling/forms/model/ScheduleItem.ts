import type { GroupSchedule, AirConditionerSchedule, ScheduledProgram } from '@/services/model/records/schedules';
import type { SchedulingInfo } from '../../model/schedulingInfo';

type OfProgram =
  | 'id'
  | 'days'
  | 'programName'
  | 'options'
  | 'frequencyName'
  | 'hours'
  | 'minutes'
  | 'temperature'
  | 'active'
  | 'smartTariff'
  | 'rooms'
  | 'weeks'
  | 'startDate'
  | 'endDate';
type OfDetail = 'originalProgramName' | 'favouriteName' | 'aCOptions' | 'programUVType' | 'time';

/** A form's initial data: a stored schedule of any kind, or a program from a detail screen. */
export interface ScheduleItem
  extends
    Pick<ScheduledProgram, OfProgram>,
    Omit<AirConditionerSchedule, 'id' | 'days'>,
    Pick<GroupSchedule, 'SK'>,
    Partial<Pick<SchedulingInfo, OfDetail>> {
  favoriteName?: string;
}
