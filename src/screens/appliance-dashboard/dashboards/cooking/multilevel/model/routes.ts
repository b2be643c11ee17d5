import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    MultilevelCookingScreen: {
      /** The search has been sent already. */
      fromFiltersPage?: boolean;
      /** The dishes of an earlier time are cleared. */
      isNewSession?: boolean;
    };
    MultilevelCookingScreenManagement: NoParams;
    MultilevelCookingProgramsDetails: NoParams;
  }
}
