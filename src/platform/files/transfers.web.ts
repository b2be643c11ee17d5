/*
 * Moves files between servers and the browser's own storage. A download is collected in a Blob,
 * counted on its way, and put in its place only after the status and the beginning have been
 * checked. An upload builds a form from the stored content and sends it by `XMLHttpRequest`,
 * wrapped in a promise.
 */
import { contentOf, nameOf, put } from './browserFiles';
import { BEGINNING_BYTES, isPageInsteadOf } from './isPage';
import type { OnProgress, Transfers } from './types';

/** Reads a response's body and reports the progress. */
function contentOfAnswer({ body, headers }: Response, onProgress: OnProgress | undefined) {
  // A missing header gives 0 and an unreadable one NaN; both become undefined.
  const total = Number(headers.get('content-length')) || undefined;
  let bytes = 0;
  const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(chunk, controller) {
      bytes += chunk.length;
      onProgress?.(bytes, total);
      controller.enqueue(chunk);
    },
  });
  // Without a body this gives an empty Blob.
  return new Response(body?.pipeThrough(counter)).blob();
}

export const transfers: Transfers = {
  async download({ address, target, headers, onProgress, signal }) {
    const answer = await fetch(address, { headers, signal });
    if (!answer.ok) throw new Error(`The download was refused with status ${answer.status}`);
    const content = await contentOfAnswer(answer, onProgress);
    // Has to come before `put`, so that a sign-in page doesn't replace the former file.
    if (isPageInsteadOf(target, await content.slice(0, BEGINNING_BYTES).text()))
      throw new Error('A page came in place of the file');
    await put(target, content);
  },

  async upload({ address, source, method, headers, fieldName, mimeType: type, fields, onProgress, signal }) {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    form.append(fieldName, new File([await contentOf(source)], nameOf(source), { type }));
    return new Promise((resolve, reject) => {
      // `fetch` can't report the progress of an upload.
      const request = new XMLHttpRequest();
      request.open(method, address);
      // Headers can only be set after `open`.
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
      request.upload.onprogress = ({ loaded, total }) => onProgress?.(loaded, total);
      // Also called for statuses such as 500, so the caller has to check the status.
      request.onload = () => resolve({ status: request.status, body: request.responseText });
      request.onerror = () => reject(new Error('The upload has failed'));
      request.onabort = request.onerror;
      signal?.addEventListener('abort', () => request.abort());
      request.send(form);
    });
  },
};
