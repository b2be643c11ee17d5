import { catchError, defer, EMPTY, from, mergeMap, of, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { defineMicroservice } from '../defineMicroservice';
import { exchange } from '../exchange';
import { configEndpoints } from '../model/configEndpoints';

const client = defineMicroservice({
  service: 'endpoint',
  endpoints: configEndpoints,
  demo: async () => (await import('./ConfigDemoAnswers')).configDemoAnswers,
});

const download = (address: string) => exchange({ method: 'GET', baseURL: address, url: '', timeout: 20_000 });

export const ConfigMicroservice = {
  ...client,

  /**
   * Demo data from a URL outside the cloud's services, so no token is sent. It never fails: after an error it completes
   * without a value.
   */
  retrieveMock: (address?: string): Observable<unknown> =>
    defer(() => {
      if (address) return from(download(address));
      logger.warn('error in retrieveMock missing url');
      return EMPTY;
    }).pipe(
      mergeMap(({ status, data }) => (status === 200 ? of(data) : EMPTY)),
      catchError((error: unknown) => {
        logger.log('error in retrieveMock', error);
        return EMPTY;
      }),
    ),
};
