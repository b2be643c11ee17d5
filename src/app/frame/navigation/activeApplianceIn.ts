import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** The id of the appliance that the page in sight is about; null at home. */
export const activeApplianceIn = (state: AppState) => appliancesSlice.selectors.getActiveApplianceId(state);
