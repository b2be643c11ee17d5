/*
 * Carries out a confirmed dust reset and closes the popup. The demo sends no command and shows a
 * toast instead.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { sendMenuCommand } from '../../../menus/power';
import { airScannerSlice } from './state/airScannerSlice';

const { setModalResetDust, setReminderModalResetDust } = airScannerSlice.actions;

/** Time for the popup to close. */
const TOAST_DELAY_MS = 400;

export const confirmDustReset =
  (macAddress: string, wantsReminder: boolean): AppThunk =>
  (dispatch, getState) => {
    if (demoSlice.selectors.getIsDemoMode(getState())) {
      setTimeout(() => dispatch(demoSlice.actions.setShowToast(true)), TOAST_DELAY_MS);
    } else {
      dispatch(sendMenuCommand(macAddress, { dustLevelTotalReset: '1' }));
      // Stored only for a real reset, and `DustReminder` reads it later.
      if (wantsReminder) dispatch(setReminderModalResetDust(true));
    }
    // Runs in both modes, without waiting for the command's outcome.
    dispatch(setModalResetDust(false));
  };
