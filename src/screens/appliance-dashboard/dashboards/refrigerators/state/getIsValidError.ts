import type { AppState } from '@/app/core/AppState';
import { getAllErrorCodes } from '@/appliances/model/applianceErrors';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Whether the active refrigerator reports a fault. Some codes are a long series of zeros, which means no fault. */
export const getIsValidError = (state: AppState) =>
  getAllErrorCodes(appliancesSlice.selectors.getActiveAppliance(state)).some((code) => /[^0\s]/.test(code));
