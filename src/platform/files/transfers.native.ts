import { connectivity } from '../connectivity/connectivity';
import { IS_IOS } from '../platformFlags';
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

/** Without a network an iPhone wouldn't fail, but wait for one. Android's word isn't asked for, as it may be wrong. */
async function failOffline() {
  if (IS_IOS && !(await connectivity.read()).isConnected) throw new Error('There is no network');
}

/** Android refuses addresses with blanks and the like. What's escaped already stays as it is. */
const escaped = (address: string) => encodeURI(address).replaceAll(/%25(?=[\da-f]{2})/gi, '%');

/** Downloads and uploads continue while the app is in the background. */
export const transfers: Transfers = {
  async download({ address, target, headers, onProgress, signal }) {
    await failOffline();
    await putWhole(target, async (part) => {
      const task = File.createDownloadTask(escaped(address), part, {
        headers,
        signal,
        onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(bytesWritten, known(totalBytes)),
      });
      if (!(await task.downloadAsync())) throw new Error('Download failed or cancelled, result is undefined.');
      if (isPageInsteadOf(target, beginningOf(part))) throw new Error('A page came in place of the file');
    });
  },

  async upload({ address, source, method, headers, fieldName, mimeType, fields, onProgress, signal }) {
    await failOffline();
    return fileAt(source).upload(address, {
      uploadType: UploadType.MULTIPART,
      httpMethod: method,
      headers,
      fieldName,
      mimeType,
      parameters: fields,
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.(bytesSent, known(totalBytes)),
    });
  },
};
