import type { Action } from '@reduxjs/toolkit';
import {
  catchError,
  concatMap,
  defer,
  EMPTY,
  from,
  ignoreElements,
  map,
  mergeMap,
  pipe,
  switchMap,
  type Observable,
  type ObservableInput,
  type OperatorFunction,
} from 'rxjs';
import type { AppState } from './AppState';
import { causedBy, causeOf } from './cause';
import { logger } from './logger';
import { watchSession } from './untilSessionEnds';

/** How an epic treats an action that arrives while an earlier run is still in progress. */
export type EpicOrder = 'latest' | 'inTurn' | 'sideBySide';

type Flatten = <T, R>(project: (value: T) => Observable<R>) => OperatorFunction<T, R>;

/** Runs that are still queued when the session ends are dropped: they would act for the next person. */
const inTurn: Flatten = (project) =>
  pipe(
    map((value) => ({ value, isInSession: watchSession() })),
    concatMap(({ value, isInSession }) => (isInSession() ? project(value) : EMPTY)),
  );

const flatten: Record<EpicOrder, Flatten> = { latest: switchMap, inTurn, sideBySide: mergeMap };

export type Trigger<A extends Action> = { type: string; match(action: Action): action is A };
export type EpicResult = ObservableInput<Action> | void;

export interface AppEpic {
  name: string;
  /** The action types that it handles; it receives no others. */
  types: readonly string[];
  answer(action$: Observable<Action>, stateAfter: () => AppState, getState: () => AppState): Observable<Action>;
}

export interface EpicOptions<A> {
  /** The text logged before a failure. */
  failureText?: string;
  /** The actions to dispatch after a failed run, such as a loader off or an error flag. */
  onFailure?: (error: unknown, action: A) => readonly Action[];
}

/**
 * An epic: on this action, run that, and dispatch what it emits. The state that `run` gets is the one after
 * the action, and `getState` tells the present one. Whatever fails inside `run`, also by a plain throw, ends that run
 * only; the epic goes on.
 */
export function defineEpic<A extends Action>(
  name: string,
  triggers: Trigger<A> | readonly Trigger<A>[],
  order: EpicOrder,
  run: (action: A, state: AppState, getState: () => AppState) => EpicResult,
  { failureText = `Uncaught error in epic ${name}`, onFailure = () => [] }: EpicOptions<A> = {},
): AppEpic {
  const types = [triggers].flat().map((trigger) => (trigger as Trigger<A>).type);
  return {
    name,
    types,
    answer: (action$, stateAfter, getState) =>
      action$.pipe(
        flatten[order]((action) =>
          defer(() => run(action as A, stateAfter(), getState) ?? EMPTY).pipe(
            catchError((error: unknown) => {
              logger.warn(failureText, error);
              return from(onFailure(error, action as A));
            }),
            map((result) => causedBy(causeOf(action), result)),
          ),
        ),
      ),
  };
}

/** For work with side effects only: waits until it completes, and dispatches nothing. */
export const silently = (work: ObservableInput<unknown>): Observable<never> => from(work).pipe(ignoreElements());
