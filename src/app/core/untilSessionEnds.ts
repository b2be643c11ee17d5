import { defer, takeUntil, type Observable } from 'rxjs';
import { Service } from './Service';

/** Lives as long as one person's session. */
class SessionSpan extends Service {
  readonly ended$ = this.destroyed$.asObservable();
}

/** Ends the work with the session in which it began, so that nothing of it reaches the next person's state. */
export const untilSessionEnds = <T>(work: Observable<T>): Observable<T> =>
  defer(() => work.pipe(takeUntil(SessionSpan.getInstance().ended$)));

/** Gives a test of whether the present session still lasts. */
export function watchSession(): () => boolean {
  const session = SessionSpan.getInstance();
  return () => SessionSpan.getInstance() === session;
}
