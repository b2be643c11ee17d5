import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { openAppliance } from '@/screens/content/tutorials/openAppliance';

/** Opens a unit, the first of its kind by way of the walkthrough. Nothing that fails on that way keeps it shut. */
export const getOnSingleAcPress =
  (macAddress: string): AppThunk =>
  (dispatch) =>
    void dispatch(openAppliance(macAddress)).catch((error: unknown) => {
      logger.warn(`Error in getOnSingleAcPress for appliance ${macAddress}: `, error);
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress });
    });
