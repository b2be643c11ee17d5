import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from './configSlice';

/** How the appliance whose dashboard is open starts by itself when energy is cheap. */
export function getSmartGridOptions(state: AppState) {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
  return macAddress === null ? undefined : configSlice.selectors.getAllSmartGridOptions(state)?.[macAddress];
}
