import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { sendChange as send } from '@/app/frame/sendChange';

/** `sendChange` as a step of an operation, which only goes on after a success. */
export const sendChange =
  (change: PayloadAction<object>): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(send(change))) ?? false;
