import { catchError, concat, defer, EMPTY, filter, finalize, Subject, type Observable } from 'rxjs';
import { saysNo } from './HttpFailure';

const outdated$ = new Subject<string>();

export const tellOutdated = (address: string) => outdated$.next(address);

/** Whether an address is this place or below it. */
export const isWithin = (address: string, place: string) =>
  address.startsWith(place) && /^([/?]|$)/.test(address.slice(place.length));

/**
 * What is read while somebody changes it may come after the change, and would undo it. So it's read again then, also if
 * the service had none of it before. Only a change repeats a request, so this ends.
 */
export const unlessOutdated = <Answer>(address: string, read: Observable<Answer>): Observable<Answer> =>
  defer(() => {
    let isOutdated = false;
    const watch = outdated$.pipe(filter((place) => isWithin(address, place))).subscribe(() => void (isOutdated = true));
    const again = defer(() => (isOutdated ? unlessOutdated(address, read) : EMPTY));
    const answers = read.pipe(
      filter(() => !isOutdated),
      catchError((failure: unknown) => {
        if (isOutdated && saysNo(failure)) return EMPTY;
        throw failure;
      }),
    );
    return concat(answers, again).pipe(finalize(() => watch.unsubscribe()));
  });
