import { AsyncSubject, defer, finalize, mergeMap, of, race, throwError, type Observable } from 'rxjs';
import { held } from '@/app/core/held';
import { perSession } from '@/app/core/untilSessionEnds';
import { refusal } from './HttpFailure';

/** Whatever has become of the former change by then, the next one is sent. */
const LONGEST_WAIT_MS = 20_000;

/** The last change to each address, which completes once the service has answered it. */
const lastChanges = perSession(() => new Map<string, Observable<void>>());

/**
 * Sends a change once the service has answered the former one to the same address: on a slow network the first of two
 * choices could otherwise arrive last, and win. When the app leaves the foreground it's sent at once. What still waits at
 * the end of the session isn't sent any more: it would change the next person's data.
 */
export const sendInTurn = <Answer>(address: string, change: Observable<Answer>): Observable<Answer> =>
  defer(() => {
    const changes = lastChanges();
    const former = changes.get(address);
    const end = new AsyncSubject<void>();
    changes.set(address, end);
    return (former ? race(former, held(LONGEST_WAIT_MS)) : of(undefined)).pipe(
      mergeMap(() => (lastChanges() === changes ? change : throwError(() => refusal('The session has ended')))),
      finalize(() => {
        if (changes.get(address) === end) changes.delete(address);
        end.next();
        end.complete();
      }),
    );
  });
