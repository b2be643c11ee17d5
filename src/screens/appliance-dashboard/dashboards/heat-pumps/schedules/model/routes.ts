import type { NoParams } from '@/app/core/Routes';
import type { ScheduleSection } from './ScheduleSection';

declare module '@/app/core/Routes' {
  interface Routes {
    AddThermostatSchedule: {
      /** The key of the schedule to edit. `isEdit` is set together with it. */
      SK?: string;
      isEdit?: boolean;
      /** Creates a schedule for hot water instead of rooms. */
      isWaterTank?: boolean;
      /** With `GLOBAL_MODE` it creates a schedule for the whole heat pump. */
      screen?: ScheduleSection;
    };
    HeatPumpSchedules: NoParams;
  }
}
