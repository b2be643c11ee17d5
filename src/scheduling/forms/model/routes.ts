import type { NoParams } from '@/app/core/Routes';
import type { GroupSchedule } from '@/services/model/records/schedules';
import type { CookingToSchedule } from './delayedCooking';
import type { ScheduleItem } from './ScheduleItem';

export interface ScheduleFormParams {
  /** A stored schedule, or with `fromDetail` the program that a new one is for. */
  item?: ScheduleItem;
  fromDetail?: boolean;
  smartTariff?: boolean;
  headerName?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    ProgramsScheduled: NoParams;
    AddProgramSchedule: ScheduleFormParams;
    AcGroupSchedule: {
      /** The stored schedule, given together with `isDetail`. */
      schedule?: GroupSchedule;
      isDetail?: boolean;
      /** The program that a new one is for. */
      item?: ScheduleItem;
    };
    ScheduleProgram: CookingToSchedule;
  }
}
