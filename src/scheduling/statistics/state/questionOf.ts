import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** A key that identifies a request. It includes the active appliance, which some requests refer to implicitly. */
export const questionOf = (state: AppState, request: unknown) =>
  JSON.stringify([appliancesSlice.selectors.getActiveApplianceId(state), request]);
