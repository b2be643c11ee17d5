import { Observable, of } from 'rxjs';

/** The longest wait, in a browser: a busy phone may need some seconds. A shorter delay isn't noticed. */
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

/**
 * For an effect that asks for what a page's first drawing does without: after a press, React runs effects before it
 * paints, and each action then takes part of the wait. Returns the function to cancel it.
 */
export function runWhenIdle(run: () => void): () => void {
  const wait = whenIdle(undefined).subscribe(run);
  return () => wait.unsubscribe();
}
