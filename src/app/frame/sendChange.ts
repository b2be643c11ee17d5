import type { Action } from '@reduxjs/toolkit';
import { causedBy, causeOf } from '@/app/core/cause';
import type { AppThunk } from '@/app/core/storeHandle';

/**
 * Whether the service has accepted a change. Null if nobody knows, as the answer was lost. Undefined if nobody waits any
 * more: the change was replaced, or the session is over.
 */
export type ChangeAnswer = boolean | null | undefined;

/** Whether a change was refused, or may have been. */
export const isFailure = (answer: ChangeAnswer) => answer === false || answer === null;

/** By the cause of the change that somebody waits for. */
const waiting = new Map<string | undefined, (isAccepted: ChangeAnswer) => void>();

let sent = 0;

/** Dispatches a change, and resolves when its request has ended and its result is stored. */
export const sendChange =
  (change: Action): AppThunk<Promise<ChangeAnswer>> =>
  (dispatch) =>
    new Promise((resolve) => {
      sent += 1;
      const cause = String(sent);
      waiting.set(cause, resolve);
      dispatch(causedBy(cause, change));
    });

/**
 * Takes over the answer to the change that this action belongs to. What follows from the change has its cause too, but
 * can't answer it any more.
 */
export function takeAnswer(action: Action) {
  const cause = causeOf(action);
  const answer = waiting.get(cause);
  waiting.delete(cause);
  return answer;
}

/** Answers a change. `requestEpic` does so by itself; other epics have to. */
export const answerChange = (action: Action, isAccepted: ChangeAnswer) => takeAnswer(action)?.(isAccepted);
