/*
 * Extends the client of the utility endpoints with two operations that need work on the device:
 * sending the log file and uploading a file. Both wait for a subscription before they start, and
 * run again for each further one.
 */
import { catchError, defer, map, of, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { defineMicroservice } from '../defineMicroservice';
import { statusOf } from '../HttpFailure';
import { FileUpload } from '../model/FileUpload';
import type { ServiceName, UploadAnswer } from '../model/storedFile';
import { something } from '../model/shape';
import { utilityEndpoints } from '../model/utilityEndpoints';

/**
 * Kept under its own name because the upload below replaces the client's method of the same name
 * and still has to call it.
 */
const client = defineMicroservice({
  service: 'commands',
  endpoints: utilityEndpoints,
  demo: async () => (await import('./UtilityDemoAnswers')).utilityDemoAnswers,
});

interface GenericUpload extends Pick<FileUpload['file'], 'onProgress'> {
  /** The file's path on the device. */
  file: string;
  isPdf?: boolean;
  macAddress?: string;
  serviceName?: ServiceName;
}

export const UtilityMicroservice = {
  ...client,

  sendLogFile: () => defer(async () => (await import('../sendLogFile')).sendLogFile()),

  /** Uploads a picture or document to the cloud's storage. Emits false when the service refuses it. */
  updloadGenericFile: ({
    file,
    isPdf,
    macAddress,
    serviceName,
    onProgress,
  }: GenericUpload): Observable<UploadAnswer | false> =>
    defer(() => {
      // Thrown inside `defer`, so a missing path reaches the caller as an error of the Observable
      // and not as an exception at the call.
      if (!file) throw new Error('Invalid image path!');
      const fields = { macAddress, serviceName };
      const mimeType = isPdf ? 'application/pdf' : 'image/jpeg';
      return client.updloadGenericFile(new FileUpload({ path: file, fieldName: 'file', mimeType, fields, onProgress }));
    }).pipe(
      map(({ data }) => something(data) && data),
      catchError((error: unknown) => {
        // A failure with a status means that the service answered, so it becomes false. Anything
        // else is logged and passed on as an error.
        if (statusOf(error)) return of(false as const);
        logger.warn('Error in updloadGenericFile', error);
        throw error;
      }),
    ),
};
