import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** What the open cellar is worth, week by week. */
    VWCCellarValueScreen: NoParams;
    /** Its bottles by type and grape. */
    VWCGrapesStatsScreen: NoParams;
    /** Where its wines come from. */
    VWCCountriesMapScreen: NoParams;
    /** Explains the blocks of the cellar's value. */
    WineStatsCaption: NoParams;
  }
}
