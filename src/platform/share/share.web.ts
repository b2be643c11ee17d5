/*
 * Shares through the browser's own sheet. Files are first loaded from their addresses and wrapped
 * with a name, then everything goes through `open`.
 */
import { contentOf, nameOf } from '../files/browserFiles';
import { NotPossibleHere } from '../NotPossibleHere';
import type { Share } from './types';

/** Some desktop browsers have no share sheet. */
async function open(data: ShareData) {
  // Asks about this very data, as a browser may share texts but not these files.
  if (!globalThis.navigator?.canShare?.(data)) throw new NotPossibleHere('Sharing not available');
  await navigator.share(data).catch((error: DOMException) => {
    // The person has closed the sheet, which isn't a failure.
    if (error.name !== 'AbortError') throw error;
  });
}

export const share: Share = {
  isAvailable: async () => typeof globalThis.navigator?.share === 'function',
  async file(uri, { title, mimeType: type }) {
    await open({ title, files: [new File([await contentOf(uri)], nameOf(uri), { type })] });
  },
  async files(uris, { title }) {
    const contents = await Promise.all(uris.map(contentOf));
    // No type is given for several files, so each keeps its content's own.
    await open({ title, files: contents.map((blob, at) => new File([blob], nameOf(uris[at]!), { type: blob.type })) });
  },
  content: ({ message: text, ...data }) => open({ text, ...data }),
};
