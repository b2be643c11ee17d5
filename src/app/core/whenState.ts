import { Observable, take } from 'rxjs';
import type { AppState } from './AppState';
import { getStore } from './storeHandle';

/** Emits once, as soon as this is true of the state. It needs no timer, so it also works in the background. */
export const whenState = (isTrue: (state: AppState) => boolean) =>
  new Observable<void>((subscriber) => {
    const { getState, subscribe } = getStore();
    const look = () => {
      if (isTrue(getState())) subscriber.next();
    };
    subscriber.add(subscribe(look));
    look();
  }).pipe(take(1));
