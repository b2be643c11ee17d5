import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Notice } from '../model/Notice';

const { setActiveApplianceId, setApplianceUnitName } = appliancesSlice.actions;

/** Opens the appliance of a notice, on the unit that it names. */
export const openDashboard =
  ({ macAddress, unit }: Pick<Notice, 'macAddress' | 'unit'>): AppThunk =>
  (dispatch) => {
    if (!macAddress) return;
    if (unit) dispatch(setApplianceUnitName({ macAddress, unitName: unit }));
    dispatch(setActiveApplianceId(macAddress));
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: macAddress });
  };
