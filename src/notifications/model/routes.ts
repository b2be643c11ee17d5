import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** Those of the active appliance; without one, all. */
    Notifications: NoParams;
  }
}
