import { catchError, last, map, switchMap, type Observable } from 'rxjs';
import type { Answer } from '@/services/model/endpoint';
import { notSent } from '@/services/notSent';

/**
 * Changes a record that the service only replaces as a whole. It's read first, as another phone may have changed other
 * fields. If it's gone, `edit` returns undefined: the change then fails, and nothing is sent.
 */
export const changeStored = <Stored, Edited, Body>(
  /** Needs `ignoreCache` if its endpoint answers from the cache for some minutes. */
  read: Observable<Answer<Stored>>,
  edit: (stored: Stored) => Edited | undefined,
  send: (edited: Edited) => Observable<Answer<Body>>,
): Observable<Answer<{ sent: Edited; body: Body }>> =>
  read.pipe(
    // A cached response may come before the new one.
    last(),
    map(({ data }) => {
      const edited = edit(data);
      if (edited === undefined) throw new Error('what was to be changed isn’t there any more');
      return edited;
    }),
    catchError(notSent),
    switchMap((sent) => send(sent).pipe(map(({ status, data: body }) => ({ status, data: { sent, body } })))),
  );
