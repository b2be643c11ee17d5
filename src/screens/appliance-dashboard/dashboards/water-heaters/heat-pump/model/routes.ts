/*
 * Adds four routes without parameters to the app's typed route table.
 */
import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    ModeSettings: NoParams;
    VacModePeriod: NoParams;
    HpwhOptionSettings: NoParams;
    Sterilize: NoParams;
  }
}
