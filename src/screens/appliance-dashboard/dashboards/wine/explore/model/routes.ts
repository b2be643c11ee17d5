import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** What the family of the open dashboard has to read. */
    Blog: {
      /** The person has just told their taste, and is told that it's known now. */
      profilingCompleted?: boolean;
    };
    /** Where the family of the open dashboard has its shops. */
    EStore: NoParams;
    /** A coupon for wine, by the id of its manager. */
    WineOffer: { id: string };
  }
}
