import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    DHWManagement: NoParams;
    DomesticWaterTankModes: NoParams;
    SterilizeDHW: NoParams;
    DHWSchedule: {
      /** Opens on the slots of one schedule, by its key. */
      showInfo?: boolean;
      SK?: string;
    };
  }
}
