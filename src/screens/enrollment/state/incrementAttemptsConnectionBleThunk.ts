/*
 * Counts one more Bluetooth attempt; reading and writing in one synchronous call means that quick
 * repeats each count.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { enrollmentActions, enrollmentSelectors } from './enrollmentSlice';

export const incrementAttemptsConnectionBleThunk = () => (dispatch: Dispatch, getState: () => AppState) =>
  void dispatch(
    enrollmentActions.setAttemptsConnectionBle(enrollmentSelectors.getAttemptsConnectionBle(getState()) + 1),
  );
