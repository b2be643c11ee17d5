import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '../../state/appliancesSlice';
import { maintenanceSlice } from './maintenanceSlice';

/** Null without an active appliance, absent while nothing is known of it. */
export function activeApplianceMaintenance(state: AppState) {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
  return macAddress ? maintenanceSlice.selectors.getMaintenanceOf(state, macAddress) : null;
}

export function getIsShowToastSuccessfullyTabs(state: AppState) {
  const maintenance = activeApplianceMaintenance(state);
  return maintenance && maintenance.isShowToastSuccessfullyTabs;
}

export function getIsLoader(state: AppState) {
  const maintenance = activeApplianceMaintenance(state);
  return maintenance === null ? false : maintenance?.loader;
}
