import { defer, finalize, type Observable } from 'rxjs';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';

/** Shows the full-screen spinner while the request runs. It's also hidden after an error or an unsubscribe. */
export const underSpinner = <T>(request: Observable<T>): Observable<T> =>
  defer(() => {
    GeneralFullSpinner.show();
    return request.pipe(finalize(GeneralFullSpinner.hide));
  });
