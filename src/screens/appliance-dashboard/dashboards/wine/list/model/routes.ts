import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { TypeEntry } from '../../model/statistics/cellarFigures';
import type { VWCScreens } from '../../model/wineEnums';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The pages for the active cellar's wines. If opened from a statistic or the rack, only the wines of its country, grape or shelf. */
    WineList: {
      tabView?: VWCScreens;
      fromCountryStats?: boolean;
      selectedCountry?: string;
      /** The page's title. */
      countryName?: string;
      fromGrapesStats?: boolean;
      selectedGrape?: string;
      selectedType?: TypeEntry['type'];
      /** The text key of a shelf: only its wines. */
      shelf?: string;
    };
    WCWalkthrough: WalkthroughParams;
  }
}
