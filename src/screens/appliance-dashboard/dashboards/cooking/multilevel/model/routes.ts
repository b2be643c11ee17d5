import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    MultilevelCookingScreen: {
      /** The search request has already been sent. */
      fromFiltersPage?: boolean;
      /** Clears the dishes of the previous session. */
      isNewSession?: boolean;
    };
    MultilevelCookingScreenManagement: NoParams;
    MultilevelCookingProgramsDetails: NoParams;
  }
}
