import type { NoParams } from '@/app/core/Routes';
import type { ScheduleSection } from './ScheduleSection';

declare module '@/app/core/Routes' {
  interface Routes {
    AddThermostatSchedule: {
      /** The stored schedule that is changed, which `isEdit` goes with. */
      SK?: string;
      isEdit?: boolean;
      /** A new one is for hot water, and not for rooms. */
      isWaterTank?: boolean;
      /** With the mode's section, a new one is for the whole heat pump. */
      screen?: ScheduleSection;
    };
    HeatPumpSchedules: NoParams;
  }
}
