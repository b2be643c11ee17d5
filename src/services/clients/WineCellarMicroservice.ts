import { catchError, defer, EMPTY, map, of, switchMap, throwError, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { defineMicroservice } from '../defineMicroservice';
import { formOf } from '../formOf';
import { statusOf } from '../HttpFailure';
import { wineCellarEndpoints } from '../model/wineCellarEndpoints';

const client = defineMicroservice({
  service: 'winecellar',
  contentType: 'application/json; charset=utf-8',
  endpoints: wineCellarEndpoints,
  demo: async () => (await import('./WineCellarDemoAnswers')).wineCellarDemoAnswers,
});

const SHEET = 'application/vnd.ms-excel';

/** A photo of a bottle, as the camera screens hand it over. */
interface Photo {
  imagePath: { imagePath: string };
}

const photo = (path: string, operation: string, name?: string) =>
  defer(() => {
    if (!path) throw new Error(`WineCellarMicroservice.${operation}(): Invalid image path!`);
    return formOf({ path, fieldName: 'image', mimeType: 'image/jpeg', name, fields: { fileName: name } });
  });

const fail = (message: string) => throwError(() => new Error(message));

export const WineCellarMicroservice = {
  ...client,

  sendPhoto: ({ imagePath: { imagePath }, macAddress }: Photo & { macAddress: string }) =>
    photo(imagePath, 'sendPhoto', 'image.jpeg').pipe(
      switchMap((form) => client.sendPhoto(form, macAddress)),
      map(({ data }) => data),
    ),
  scanDemo: ({ imagePath: { imagePath } }: Photo) =>
    photo(imagePath, 'scanDemo', 'image.jpeg').pipe(
      switchMap((form) => client.scanDemo(form)),
      map(({ data }) => data),
    ),
  uploadPhoto: (path: string) =>
    photo(path, 'uploadPhoto').pipe(
      switchMap((form) => client.uploadPhoto(form)),
      map(({ data }) => data),
    ),

  /** Fills a cellar from a spreadsheet. A refused one gives null; without a connection it ends without a value. */
  restoreWineList({ values, cellarId }: { values?: { uri?: string; name?: string }; cellarId: string }): Observable<{
    payload: { results: unknown[] };
  } | null> {
    if (!values?.uri || !values.name) return fail('Missing file information.');
    const sheet = {
      path: values.uri,
      fieldName: 'xls',
      mimeType: SHEET,
      fields: { name: 'xls', data: cellarId, cellarId },
    };
    return defer(() => formOf(sheet)).pipe(
      switchMap((form) => client.restoreWineList(form)),
      map(({ data }) => data),
      catchError((error: unknown) => {
        if (statusOf(error)) return of(null);
        logger.warn('WineCellarMicroservice.restoreWineList()', error);
        return EMPTY;
      }),
    );
  },
};
