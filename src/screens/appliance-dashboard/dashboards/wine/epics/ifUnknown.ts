import { catchError, of, type Observable } from 'rxjs';
import { statusOf } from '@/services/HttpFailure';
import type { Answer } from '@/services/model/endpoint';

/** What to take in place of a 404: the service may know a cellar only once something is stored for it. */
export const ifUnknown = <Data>(data: Data) =>
  catchError<Answer<Data>, Observable<Answer<Data>>>((error: unknown) => {
    if (statusOf(error) !== 404) throw error;
    return of({ status: 404, data });
  });
