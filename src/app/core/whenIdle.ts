import { Observable, of } from 'rxjs';

/** The longest wait. A shorter delay isn't noticed. */
const PATIENCE_MS = 300;

/**
 * Emits the value when the app is idle. A response from the cache would otherwise be processed before a newly opened
 * screen has rendered for the first time.
 */
export const whenIdle = <Value>(value: Value): Observable<Value> =>
  typeof requestIdleCallback === 'undefined'
    ? of(value)
    : new Observable((subscriber) => {
        const handOn = () => {
          subscriber.next(value);
          subscriber.complete();
        };
        const handle = requestIdleCallback(handOn, { timeout: PATIENCE_MS });
        return () => cancelIdleCallback(handle);
      });
