/*
 * The active appliance's id, read from one slice, decides whose receipts are read from the other.
 */
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';

export const getActiveApplianceReceipts = (state: AppState) =>
  widgetsSlice.selectors.getReceiptsOf(state, appliancesSlice.selectors.getActiveApplianceId(state));
