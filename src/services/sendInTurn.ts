import { concat, defer, EMPTY, finalize, ignoreElements, race, Subject, type Observable } from 'rxjs';
import { held } from '@/app/core/held';
import { perSession, untilSessionEnds } from '@/app/core/untilSessionEnds';

/** Whatever has become of the former change by then, the next one is sent. */
const LONGEST_WAIT_MS = 20_000;

/** The last change to each address, which completes once the service has answered it. */
const lastChanges = perSession(() => new Map<string, Observable<never>>());

/**
 * Sends a change once the service has answered the former one to the same address: on a slow network the first of two
 * choices could otherwise arrive last, and win. It's sent at once when the app leaves the foreground, and when the session
 * ends: its tokens are still there at that moment, so it can't change the next person's data.
 */
export const sendInTurn = <Answer>(address: string, change: Observable<Answer>): Observable<Answer> =>
  defer(() => {
    const changes = lastChanges();
    const turn = untilSessionEnds(race(changes.get(address) ?? EMPTY, held(LONGEST_WAIT_MS)));
    const end = new Subject<never>();
    changes.set(address, end);
    return concat(turn.pipe(ignoreElements()), change).pipe(
      finalize(() => {
        if (changes.get(address) === end) changes.delete(address);
        end.complete();
      }),
    );
  });
