/*
 * Extends the client of the wine cellar endpoints with uploads of photos and spreadsheets. The
 * three photo operations share one helper, which checks the path, sends the file and unpacks the
 * answer, and they report each problem as an error. The import of a spreadsheet is more lenient:
 * once the file is on its way, its failures end in null or in no value at all.
 */
import { catchError, defer, EMPTY, map, of, throwError, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { defineMicroservice } from '../defineMicroservice';
import { HttpFailure, statusOf } from '../HttpFailure';
import type { Answer } from '../model/endpoint';
import { FileUpload } from '../model/FileUpload';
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

/** Uploads a photo and returns the service's result. A refusal throws an error with the text of its body. */
const sendPhoto = <Data>(
  operation: string,
  { path, fileName }: { path: string; fileName?: string },
  send: (photo: FileUpload) => Observable<Answer<Data>>,
) =>
  defer(() => {
    // The operation's name is used only in this message, such as
    // "WineCellarMicroservice.scanDemo(): Invalid image path!". The check runs on subscription, so
    // the caller gets it as an error of the Observable.
    if (!path) throw new Error(`WineCellarMicroservice.${operation}(): Invalid image path!`);
    return send(new FileUpload({ path, fieldName: 'image', mimeType: 'image/jpeg', fields: { fileName } }));
  }).pipe(
    map(({ data }) => {
      // An answer without data counts as a failure, but 0 or false would pass. The `catchError`
      // below leaves this error as it is, because it isn't an `HttpFailure`.
      if (data === undefined || data === null) throw new Error('');
      return data;
    }),
    catchError((error: unknown) =>
      throwError(() => (error instanceof HttpFailure && error.response ? new HttpFailure(error.text, error) : error)),
    ),
  );

/**
 * Creates an Observable that fails, so that a method can reject its input without throwing at the
 * call.
 */
const fail = (message: string) => throwError(() => new Error(message));

export const WineCellarMicroservice = {
  ...client,

  sendPhoto: ({ imagePath: { imagePath: path }, macAddress }: Photo & { macAddress: string }) =>
    sendPhoto('sendPhoto', { path, fileName: 'image.jpeg' }, (photo) => client.sendPhoto(photo, macAddress)),
  scanDemo: ({ imagePath: { imagePath: path } }: Photo) =>
    sendPhoto('scanDemo', { path, fileName: 'image.jpeg' }, client.scanDemo),
  uploadPhoto: (path: string) => sendPhoto('uploadPhoto', { path }, client.uploadPhoto),

  /**
   * Imports a cellar from a spreadsheet. Emits null if the service refuses it; without a connection it completes
   * without a value.
   */
  restoreWineList({ values, cellarId }: { values?: { uri?: string; name?: string }; cellarId: string }): Observable<{
    payload: { results: readonly unknown[] };
  } | null> {
    // Returned before the pipe with `catchError`, so missing file information does reach the
    // caller as an error.
    if (!values?.uri || !values.name) return fail('Missing file information.');
    const sheet = new FileUpload({
      path: values.uri,
      fieldName: 'xls',
      mimeType: SHEET,
      fields: { name: 'xls', data: cellarId, cellarId },
    });
    return client.restoreWineList(sheet).pipe(
      map(({ data }) => data),
      catchError((error: unknown) => {
        // A status means that the service answered. Other errors are logged and end in an empty
        // Observable, so a caller that waits for a value must also handle completion.
        if (statusOf(error)) return of(null);
        logger.warn('WineCellarMicroservice.restoreWineList()', error);
        return EMPTY;
      }),
    );
  },
};
