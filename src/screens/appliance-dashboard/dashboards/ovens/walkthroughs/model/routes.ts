import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { CleaningTexts } from '@/screens/support/maintenance/model/cleaningProgramData';

declare module '@/app/core/Routes' {
  interface Routes {
    OVWalkthrough: WalkthroughParams;
    SnapAndCookWalkthrough: WalkthroughParams;
    OVCleaningWalkFWalkthrough: {
      /**
       * One of the oven's programs as an array that starts with its key, or with `genericPrograms` the texts for manual
       * cleaning.
       */
      data: readonly [string, ...unknown[]] | CleaningTexts;
      genericPrograms?: boolean;
      dataTitle?: string;
      dataDescription?: string;
    };
    MicrowaveTroubleshootingScreen: NoParams;
    ApplianceSingleTroubleshootingMicrowave: { category: string; label?: string };
    SpecialFeatures: NoParams;
  }
}
