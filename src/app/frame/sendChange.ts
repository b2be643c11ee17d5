import { nanoid, type Action } from '@reduxjs/toolkit';
import { causedBy, causeOf } from '@/app/core/cause';
import type { AppThunk } from '@/app/core/storeHandle';

/** Whether the service has accepted a change. Undefined if nobody waits any more: it was replaced, or the session is over. */
type Answer = boolean | undefined;

/** By the cause of the change that somebody waits for. */
const waiting = new Map<string, (isAccepted: Answer) => void>();

/** Dispatches a change, and resolves when its request has ended and its result is stored. */
export const sendChange =
  (change: Action): AppThunk<Promise<Answer>> =>
  (dispatch) =>
    new Promise((resolve) => {
      const cause = nanoid();
      waiting.set(cause, resolve);
      dispatch(causedBy(cause, change));
    });

/** Answers the change that this action belongs to. `requestEpic` does so; other epics have to. The first answer counts. */
export function answerChange(action: Action, isAccepted: Answer) {
  const cause = causeOf(action);
  if (cause === undefined) return;
  waiting.get(cause)?.(isAccepted);
  waiting.delete(cause);
}
