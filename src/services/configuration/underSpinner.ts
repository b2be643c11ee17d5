import { defer, finalize, type Observable } from 'rxjs';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';

/** Covers the app while the request is under way. However it ends, the spinner goes. */
export const underSpinner = <T>(request: Observable<T>): Observable<T> =>
  defer(() => {
    GeneralFullSpinner.show();
    return request.pipe(finalize(GeneralFullSpinner.hide));
  });
