import type { Action, Middleware } from '@reduxjs/toolkit';
import { observeOn, queueScheduler, Subject } from 'rxjs';
import type { AppState } from './AppState';
import type { AppEpic } from './defineEpic';
import { logger } from './logger';

/**
 * Passes each action, once the reducers have processed it, only to the epics that handle its type, so that hundreds of
 * epics cost nothing per action. Epics may be added at any time.
 */
export class EpicRouter {
  private readonly routes = new Map<string, Subject<Action>[]>();
  private readonly output = new Subject<Action>();
  /** The state after the action that the epics are receiving. */
  private state: AppState = {};
  private storeState: () => AppState = () => this.state;

  /** Adds epics, and replays to them alone the actions that they have `missed`. */
  add(epics: readonly AppEpic[], missed: readonly Action[] = []) {
    const added = epics.map((epic) => ({ epic, input: new Subject<Action>() }));
    for (const { epic, input } of added) {
      for (const type of epic.types) this.routes.set(type, [...(this.routes.get(type) ?? []), input]);
      epic
        .answer(
          input,
          () => this.state,
          () => this.storeState(),
        )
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

  readonly middleware: Middleware<object, AppState> = ({ dispatch, getState }) => {
    this.storeState = getState;
    this.output.pipe(observeOn(queueScheduler)).subscribe(dispatch);
    return (next) => (action) => {
      const result = next(action);
      const state = getState();
      queueScheduler.schedule(() => {
        this.state = state;
        this.routes.get((action as Action).type)?.forEach((input) => input.next(action as Action));
      });
      return result;
    };
  };
}
