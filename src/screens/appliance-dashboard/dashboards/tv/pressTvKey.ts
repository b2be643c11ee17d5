import type { AppThunk } from '@/app/core/storeHandle';
import type { NamedValue } from '@/appliances/model/Appliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { sendManualCommandTv } from './sendManualCommandTv';

/** Presses a button of the remote control. In the demo, which has no broker, it only shows a message. */
export const pressTvKey =
  (macAddress: string, key: NamedValue): AppThunk =>
  (dispatch, getState) => {
    if (demoSlice.selectors.getIsDemoMode(getState())) dispatch(demoSlice.actions.setShowToast(true));
    else sendManualCommandTv(macAddress, key);
  };
