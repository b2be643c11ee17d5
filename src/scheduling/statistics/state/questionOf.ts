import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Names what a request is about. Some requests say nothing themselves, and mean the open appliance. */
export const questionOf = (state: AppState, request: unknown) =>
  JSON.stringify([appliancesSlice.selectors.getActiveApplianceId(state), request]);
