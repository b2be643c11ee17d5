import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The promotion that has been fetched, from its landing page to the reward. */
    Journey: NoParams;
  }
}
