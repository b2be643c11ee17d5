/*
 * Adds the inverter's four pages to the app's `Routes`, with the parameters each needs;
 * `dongleType` is handed on through the reset pages.
 */
import type { NoParams } from '@/app/core/Routes';
import type { DongleType } from './dongles';

declare module '@/app/core/Routes' {
  interface Routes {
    /** A member of `InverterTypeIcon`. */
    InverterDetail: { inverterTypeIcon: string };
    InverterResetCredentials: NoParams;
    InverterResetCredentialsProviderSelection: { dongleType: DongleType };
    InverterResetCredentialsSlide: { dongleType: DongleType };
  }
}
