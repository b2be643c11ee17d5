import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** Articles from the family of the open dashboard. */
    Blog: {
      /** The taste survey was just completed, so a confirmation is shown. */
      profilingCompleted?: boolean;
    };
    /** The shops of the open dashboard's family. */
    EStore: NoParams;
    /** A wine coupon by the id of its campaign manager. */
    WineOffer: { id: string };
  }
}
