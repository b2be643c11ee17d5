import type { AppThunk } from '@/app/core/storeHandle';
import type { NamedValue } from '@/appliances/model/Appliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { sendManualCommandTv } from './sendManualCommandTv';

/** The demo has no message broker, and says so. */
export const pressTvKey =
  (macAddress: string, key: NamedValue): AppThunk =>
  (dispatch, getState) => {
    if (demoSlice.selectors.getIsDemoMode(getState())) dispatch(demoSlice.actions.setShowToast(true));
    else sendManualCommandTv(macAddress, key);
  };
