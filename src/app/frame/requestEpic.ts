import type { Action, PayloadAction } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  finalize,
  ignoreElements,
  map,
  mergeMap,
  of,
  tap,
  timer,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, type AppEpic, type EpicOrder, type Trigger } from '@/app/core/defineEpic';
import { held } from '@/app/core/held';
import type { LoaderName } from '@/app/core/Loaders';
import { logger } from '@/app/core/logger';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenIdle } from '@/app/core/whenIdle';
import { whenState } from '@/app/core/whenState';
import { isUnconfirmed } from '@/services/HttpFailure';
import type { Answer } from '@/services/model/endpoint';
import { utilsSlice } from '@/services/state/utilsSlice';
import { answerChange, takeAnswer, type ChangeAnswer } from './sendChange';
import { loadersSlice } from './state/loadersSlice';
import { sessionSlice } from './state/sessionSlice';
import { noteChange } from './unlessChanged';

const { setLoader } = loadersSlice.actions;

/** After a lost answer the service may still be busy with the request. */
const BUSY_MS = 1000;

type Actions = Action | readonly Action[] | undefined;

export interface RequestRow<Payload, Data> {
  /** The action that triggers the request, or several. */
  on: Trigger<PayloadAction<Payload>> | readonly Trigger<PayloadAction<Payload>>[];
  /** The client's call; undefined when no request is needed. */
  call: (payload: Payload, state: AppState) => Observable<Answer<Data>> | undefined;
  /** The actions to dispatch with the response's body. A cached response may come before the new one. */
  store?: (data: Data, payload: Payload, state: AppState) => Actions;
  /** The loading flag of the request: a name in the loaders slice, or one's own actions. */
  loader?: LoaderName | ((isLoading: boolean, payload: Payload) => Actions);
  /** Milliseconds for which the loader stays on after the request. */
  loaderStays?: number;
  /** Whether a new action replaces the request under way, waits for it or goes beside it. */
  order?: EpicOrder;
  /** The text logged before a failure. */
  failureText?: string;
  /**
   * The actions to dispatch after a failure, besides switching the loader off. `isUnconfirmed`: the answer was lost, so
   * the change may have been made all the same.
   */
  onFailure?: (error: unknown, payload: Payload, state: AppState, isUnconfirmed: boolean) => readonly Action[];
  /**
   * For a change to a list: the actions that read it again after a failure, or when what was to be deleted isn't there.
   * The person sees then whether to repeat the change, and what somebody else has changed. `sentIn` is the state when the
   * change was sent: another appliance may be open by now.
   */
  rereads?: (payload: Payload, state: AppState, sentIn: AppState) => Actions;
}

function toList(actions: Actions): readonly Action[] {
  if (actions === undefined) return [];
  return 'type' in actions ? [actions] : actions;
}

const NOT_FOUND = 404;

/** Reads a list again, but not before there is a network, whose loss is the usual reason for a failure. */
function lookSoon(rereads: () => Actions, waitMs: number) {
  const isOnline = whenState((state) => !utilsSlice.selectors.getIsOffline(state));
  untilSessionEnds(held(waitMs).pipe(mergeMap(() => isOnline))).subscribe(() => {
    for (const action of toList(rereads())) getStore().dispatch(action);
  });
}

/** The common epic as a table row: the action, the request, what to store, the loader, and the text for the log. */
export function requestEpic<Payload, Data>(name: string, row: RequestRow<Payload, Data>): AppEpic {
  const { on, call, store, loader, loaderStays = 0, order = 'latest', onFailure = () => [], rereads } = row;
  const { failureText = `Uncaught error in epic ${name}` } = row;
  let isLoading = false;

  const run = (action: PayloadAction<Payload>, state: AppState, getState: () => AppState) => {
    const { payload } = action;
    let isAccepted: ChangeAnswer;
    const switchLoader = (value: boolean): Observable<Action> =>
      defer(() => {
        isLoading = value;
        return toList(typeof loader === 'string' ? setLoader({ loaderName: loader, value }) : loader?.(value, payload));
      });

    const request = call(payload, state);
    const answer = takeAnswer(action);
    const lookAgain = (waitMs = 0) => rereads && lookSoon(() => rereads(payload, getState(), state), waitMs);
    if (!request) {
      answer?.(true);
      // The request that this action has cancelled may have left its loader on.
      return isLoading ? switchLoader(false) : EMPTY;
    }
    // The home doesn't wait for idle time: it's rendered from its first responses.
    const inTime = (read: () => Answer<Data>) =>
      sessionSlice.selectors.isHomeShown(getState()) ? whenIdle(read) : of(read);
    const results = request.pipe(
      tap(answer && noteChange),
      map((result) => () => result),
      // Thrown here, a failure would cancel a stored response that still waits. So it queues behind it.
      catchError((error: unknown) =>
        of(() => {
          throw error;
        }),
      ),
      concatMap(inTime),
      map((read) => read()),
      mergeMap(({ status, data }) => {
        // A deletion of what isn't there. The address may have been wrong, too.
        if (status === NOT_FOUND) lookAgain();
        return toList(store?.(data, payload, getState()));
      }),
      tap({ complete: () => (isAccepted = true) }),
      catchError((error: unknown) => {
        logger.warn(failureText, error);
        const isLost = !utilsSlice.selectors.getIsOffline(state) && isUnconfirmed(error);
        isAccepted = isLost ? null : false;
        lookAgain(isLost ? BUSY_MS : 0);
        return onFailure(error, payload, getState(), isLost);
      }),
      finalize(() => answer?.(isAccepted)),
    );
    const stay = loaderStays > 0 ? timer(loaderStays).pipe(ignoreElements()) : EMPTY;
    return untilSessionEnds(concat(switchLoader(true), results, stay, switchLoader(false)));
  };
  return defineEpic(name, on, order, run, {
    failureText,
    onFailure(_, action) {
      answerChange(action, false);
      return [];
    },
  });
}
