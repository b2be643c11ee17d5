import { catchError, last, map, of, race, switchMap, type Observable } from 'rxjs';
import { held } from '@/app/core/held';
import type { Answer } from '@/services/model/endpoint';
import { notSent } from '@/services/notSent';

const PATIENCE_MS = 5000;

/**
 * Changes a record that the service only replaces as a whole. It's read first, as another phone may have changed other
 * fields. If it's gone, `edit` returns undefined: the change then fails, and nothing is sent.
 */
export const changeStored = <Stored, Edited, Body>(
  /** Needs `ignoreCache` if its endpoint answers from the cache for some minutes. */
  read: Observable<Answer<Stored>>,
  edit: (stored: Stored) => Edited | undefined,
  send: (edited: Edited) => Observable<Answer<Body>>,
  /** For switching something off, which mustn't go on only because it can't be read in time: what the app knows then. */
  known?: () => Stored,
): Observable<Answer<{ sent: Edited; body: Body }>> => {
  const stored = read.pipe(
    // A cached response may come before the new one.
    last(),
    map(({ data }) => data),
  );
  const isKnown = known !== undefined && edit(known()) !== undefined;
  const inTime = isKnown
    ? race(stored.pipe(catchError(() => of(known()))), held(PATIENCE_MS).pipe(map(known)))
    : stored;
  return inTime.pipe(
    map((data) => {
      const edited = edit(data);
      if (edited === undefined) throw new Error('what was to be changed isn’t there any more');
      return edited;
    }),
    catchError(notSent),
    switchMap((sent) => send(sent).pipe(map(({ status, data: body }) => ({ status, data: { sent, body } })))),
  );
};
