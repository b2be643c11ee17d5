import type { NoParams } from '@/app/core/Routes';
import type { ScheduleParams } from '../../delayed-start/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    ProgramSchedule: { scheduleParams: ScheduleParams };
    EcoDelayStartDetail: ScheduleParams;
    /** With a program, its suggested start follows the setting up. */
    EcoDelayConfiguration: { scheduleParams?: ScheduleParams };
    EcoDelayStartEdit: NoParams;
    EcoDelayStartTurorial: NoParams;
    EcoDelayHelp: { fromEditPage?: boolean };
  }
}
