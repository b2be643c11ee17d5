import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    DHWManagement: NoParams;
    DomesticWaterTankModes: NoParams;
    SterilizeDHW: NoParams;
    DHWSchedule: {
      /** `showInfo` opens the slots of the schedule with this key. */
      showInfo?: boolean;
      SK?: string;
    };
  }
}
