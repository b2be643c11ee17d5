/*
 * Builds epics in which the cancelling actions are triggers like the starting one. With `latest`
 * order, a cancelling action takes the place of the running work and puts an empty result there.
 */
import type { Action } from '@reduxjs/toolkit';
import { from } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, type EpicOptions, type EpicResult, type Trigger } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { enrollmentActions as actions } from '../state/enrollmentSlice';

interface Options<A> extends EpicOptions<A> {
  /** Actions that cancel it, besides leaving the enrollment. */
  until?: readonly Trigger<Action>[];
}

/** An epic with `latest` order that is cancelled when the enrollment is reset. */
export function whileEnrolling<A extends Action>(
  name: string,
  start: Trigger<A>,
  run: (action: A, state: AppState, getState: () => AppState) => EpicResult,
  { until = [], onFailure, failureText }: Options<A> = {},
) {
  // `from` throws on undefined, so a `run` that returns nothing is turned into an empty list.
  // `onFailure` only hears of errors from the starting action, and `|| []` also covers its
  // absence.
  return defineEpic<Action>(
    name,
    [start, ...until, actions.resetEnrollmentData, actions.cleanEnrollmentStore],
    'latest',
    (action, state, getState) =>
      start.match(action) ? untilSessionEnds(from(run(action, state, getState) ?? [])) : [],
    { failureText, onFailure: (error, action) => (start.match(action) && onFailure?.(error, action)) || [] },
  );
}
