import { Observable, take } from 'rxjs';
import type { AppState } from './AppState';
import { getStore } from './storeHandle';

/** Emits the state once, as soon as this is true of it. It needs no timer, so it also works in the background. */
export const whenState = (isTrue: (state: AppState) => boolean) =>
  new Observable<AppState>((subscriber) => {
    const { getState, subscribe } = getStore();
    const look = () => {
      const state = getState();
      if (isTrue(state)) subscriber.next(state);
    };
    subscriber.add(subscribe(look));
    look();
  }).pipe(take(1));
