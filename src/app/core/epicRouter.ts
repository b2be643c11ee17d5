import type { Action } from '@reduxjs/toolkit';
import { queueScheduler, Subject } from 'rxjs';
import type { Epic } from 'redux-observable';
import type { AppState } from './AppState';
import type { AppEpic } from './defineEpic';
import { logger } from './logger';

/**
 * Passes each action only to the epics that handle its type, so that hundreds of epics cost nothing per action. Epics
 * may be added at any time.
 */
export class EpicRouter {
  private readonly routes = new Map<string, Subject<Action>[]>();
  private readonly output = new Subject<Action>();
  private getState: () => AppState = () => ({});

  /** Adds epics, and replays to them alone the actions that they have `missed`. */
  add(epics: readonly AppEpic[], missed: readonly Action[] = []) {
    const added = epics.map((epic) => ({ epic, input: new Subject<Action>() }));
    for (const { epic, input } of added) {
      for (const type of epic.types) this.routes.set(type, [...(this.routes.get(type) ?? []), input]);
      epic
        .answer(input, () => this.getState())
        .subscribe({
          next: (action) => this.output.next(action),
          error: (error: unknown) => logger.error(`Epic ${epic.name} has ended`, error),
        });
    }
    // As after any dispatch, the epics' output is dispatched only when all of them have received the action.
    for (const action of missed) {
      queueScheduler.schedule(() => {
        for (const { epic, input } of added) if (epic.types.includes(action.type)) input.next(action);
      });
    }
  }

  readonly rootEpic: Epic<Action, Action, AppState> = (action$, state$) => {
    this.getState = () => state$.value;
    action$.subscribe((action) => this.routes.get(action.type)?.forEach((input) => input.next(action)));
    return this.output;
  };
}
