import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { VWCScreens } from '../../model/wineEnums';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The pages for the active cellar's wines. If opened from a statistic, only the wines of its country or grape. */
    WineList: {
      /** The initial page. */
      tabView?: VWCScreens;
      fromCountryStats?: boolean;
      selectedCountry?: string;
      fromGrapesStats?: boolean;
      selectedGrape?: string;
    };
    WCWalkthrough: WalkthroughParams;
  }
}
