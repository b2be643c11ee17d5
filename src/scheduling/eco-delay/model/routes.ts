import type { NoParams } from '@/app/core/Routes';
import type { ScheduleParams } from '../../delayed-start/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    ProgramSchedule: { scheduleParams: ScheduleParams };
    EcoDelayStartDetail: ScheduleParams;
    /** If a program is given, its suggested start is shown after the setup. */
    EcoDelayConfiguration: { scheduleParams?: ScheduleParams };
    EcoDelayStartEdit: NoParams;
    EcoDelayStartTurorial: NoParams;
    EcoDelayHelp: { fromEditPage?: boolean };
  }
}
