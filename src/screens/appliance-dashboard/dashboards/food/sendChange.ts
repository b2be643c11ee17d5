import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';

/** By the payload of the change that is waited for. */
const waiting = new WeakMap<object, (isAccepted: boolean) => void>();

/** Dispatches the action of a `changeEpic`. The promise resolves with its success; after a sign-out it never does. */
export const sendChange =
  (change: PayloadAction<object>): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    new Promise((resolve) => {
      waiting.set(change.payload, resolve);
      dispatch(change);
    });

export function answerChange(payload: unknown, isAccepted: boolean) {
  if (typeof payload === 'object' && payload) waiting.get(payload)?.(isAccepted);
}
