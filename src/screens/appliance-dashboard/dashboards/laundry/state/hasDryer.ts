import type { AppState } from '@/app/core/AppState';
import { isLC, isTD, isWD } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Whether the person can dry what this washer has washed in an appliance, besides the drying of its own programs. */
export const hasDryer = (state: AppState, washer: string) =>
  Object.values(appliancesSlice.selectors.getAppliances(state)).some(
    ({ macAddress, applianceTypeName: type }) => isTD(type) || isLC(type) || (isWD(type) && macAddress !== washer),
  );
