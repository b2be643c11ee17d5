import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { openAppliance } from '@/screens/content/tutorials/openAppliance';

/**
 * Opens a unit's dashboard; the walkthrough comes first if it's the first unit of its kind. If that fails, the
 * dashboard opens directly.
 */
export const getOnSingleAcPress =
  (macAddress: string): AppThunk =>
  (dispatch) =>
    void dispatch(openAppliance(macAddress)).catch((error: unknown) => {
      logger.warn(`Error in getOnSingleAcPress for appliance ${macAddress}: `, error);
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress });
    });
