import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openWine } from '../list/openWine';
import type { CellarWine } from './model/CellarWine';

/** Opens a wine. If it's in another than the active cellar, that cellar's dashboard is opened below it. */
export const openWineOf =
  ({ wine, macAddress }: CellarWine): AppThunk =>
  (_, getState) => {
    if (appliancesSlice.selectors.getActiveApplianceId(getState()) === macAddress) return openWine(wine);
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: macAddress });
    NavigationService.navigate('SingleBottleView', { id: wine.id, activeApplianceId: macAddress });
  };
