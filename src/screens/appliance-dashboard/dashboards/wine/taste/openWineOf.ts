import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openWine } from '../list/openWine';
import type { CellarWine } from './model/CellarWine';

/** Opens a wine; one of another cellar than the open one is found in that. */
export const openWineOf =
  ({ wine, macAddress }: CellarWine): AppThunk =>
  (_, getState) => {
    const isOpen = appliancesSlice.selectors.getActiveApplianceId(getState()) === macAddress;
    if (isOpen) openWine(wine);
    else NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: macAddress });
  };
