import type { AppState } from '@/app/core/AppState';
import { getAllErrorCodes } from '@/appliances/model/applianceErrors';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Whether the open refrigerator's code names a fault: a wide register that is all zeros names none. */
export const getIsValidError = (state: AppState) =>
  getAllErrorCodes(appliancesSlice.selectors.getActiveAppliance(state)).some((code) => /[^0\s]/.test(code));
