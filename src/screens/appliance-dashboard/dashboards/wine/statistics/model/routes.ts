import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The value of the active cellar, week by week. */
    VWCCellarValueScreen: NoParams;
    /** Its bottles by type and grape. */
    VWCGrapesStatsScreen: NoParams;
    /** Where its wines come from. */
    VWCCountriesMapScreen: NoParams;
    /** Explains the page about the cellar's value. */
    WineStatsCaption: NoParams;
  }
}
