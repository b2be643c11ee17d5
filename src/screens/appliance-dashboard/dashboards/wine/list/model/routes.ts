import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { VWCScreens } from '../../model/wineEnums';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The pages of the open cellar's wines; or, out of a statistic, those of one country or grape. */
    WineList: {
      /** The page that is shown first. */
      tabView?: VWCScreens;
      fromCountryStats?: boolean;
      selectedCountry?: string;
      fromGrapesStats?: boolean;
      selectedGrape?: string;
      withShadow?: boolean;
    };
    WCWalkthrough: WalkthroughParams;
  }
}
