import { defer, takeUntil, type Observable } from 'rxjs';
import { Service } from './Service';

/** A service that is destroyed at the end of each session. */
class SessionSpan extends Service {
  readonly ended$ = this.destroyed$.asObservable();
}

/** Unsubscribes when the current session ends, so that no late result reaches the next person's state. */
export const untilSessionEnds = <T>(work: Observable<T>): Observable<T> =>
  defer(() => work.pipe(takeUntil(SessionSpan.getInstance().ended$)));

/** Returns a function that tells whether the current session is still the same. */
export function watchSession(): () => boolean {
  const session = SessionSpan.getInstance();
  return () => SessionSpan.getInstance() === session;
}

/** Returns a function for a value that is created when it's first needed, and anew in each session. */
export function perSession<Value>(create: () => Value): () => Value {
  let kept: { value: Value; isCurrent: () => boolean } | undefined;
  return () => {
    if (!kept?.isCurrent()) kept = { value: create(), isCurrent: watchSession() };
    return kept.value;
  };
}
