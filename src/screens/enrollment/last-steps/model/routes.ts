/*
 * Adds the screens of the last steps to the app's typed routes.
 */
import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    EppDownloadTimer: NoParams;
    ExtendedWarranty: { fromEnrollFlow?: boolean; brand?: string };
    AppliancePurchaseDate: NoParams;
  }
}
