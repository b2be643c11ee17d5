/*
 * Finds the maintenance record of the active appliance by using the id from the appliances slice
 * as the key in the maintenance slice.
 */
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '../../state/appliancesSlice';
import { maintenanceSlice } from './maintenanceSlice';

/** Null without an active appliance; undefined until its data is loaded. */
export function activeApplianceMaintenance(state: AppState) {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
  return macAddress ? maintenanceSlice.selectors.getMaintenanceOf(state, macAddress) : null;
}

export function getIsShowToastSuccessfullyTabs(state: AppState) {
  const maintenance = activeApplianceMaintenance(state);
  // Without a record this passes on null or undefined instead of false, so test it for truthiness.
  return maintenance && maintenance.isShowToastSuccessfullyTabs;
}
