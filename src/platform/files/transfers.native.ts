import { File, FileMode, UploadType } from './library.native';
import { fileAt } from './fileAt.native';
import { BEGINNING_BYTES, isPageInsteadOf } from './isPage';
import { putWhole } from './putWhole.native';
import type { Transfers } from './types';

function beginningOf(file: File): string {
  const handle = file.open(FileMode.ReadOnly);
  try {
    return new TextDecoder().decode(handle.readBytesSync(BEGINNING_BYTES));
  } finally {
    handle.close();
  }
}

const known = (total: number) => (total > 0 ? total : undefined);

/** Downloads and uploads continue while the app is in the background. */
export const transfers: Transfers = {
  download: ({ address, target, headers, onProgress, signal }) =>
    putWhole(target, async (part) => {
      const task = File.createDownloadTask(address, part, {
        headers,
        signal,
        onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(bytesWritten, known(totalBytes)),
      });
      if (!(await task.downloadAsync())) throw new Error('Download failed or cancelled, result is undefined.');
      if (isPageInsteadOf(target, beginningOf(part))) throw new Error('A page came in place of the file');
    }),

  upload: ({ address, source, method, headers, fieldName, mimeType, fields, onProgress }) =>
    fileAt(source).upload(address, {
      uploadType: UploadType.MULTIPART,
      httpMethod: method,
      headers,
      fieldName,
      mimeType,
      parameters: fields,
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.(bytesSent, known(totalBytes)),
    }),
};
