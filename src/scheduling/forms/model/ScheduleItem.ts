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

/** What a form opens with: a stored schedule of any kind, or what a program's detail has prepared. */
export interface ScheduleItem
  extends
    Pick<ScheduledProgram, OfProgram>,
    Omit<AirConditionerSchedule, 'id' | 'days'>,
    Pick<GroupSchedule, 'SK'>,
    Partial<Pick<SchedulingInfo, OfDetail>> {
  favoriteName?: string;
}
