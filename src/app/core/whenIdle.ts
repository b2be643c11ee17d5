import { Observable, of } from 'rxjs';

/** No wait is noticed that is shorter. */
const PATIENCE_MS = 300;

/**
 * Hands the value on once nothing is left to draw. Answers that are already at hand when a screen opens would
 * otherwise be worked in before it has been seen for the first time.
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
