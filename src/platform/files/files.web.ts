/*
 * Carries out the app's file operations in a browser. Paths go to the helpers of `browserFiles`,
 * which find, read and put content as Blobs, while removing and making folders go straight to
 * `browserStore`. Base64 is converted only here, on the way in or out.
 */
import { fromBase64, toBase64 } from './base64';
import { addressOf, contentOf, find, forgetAddresses, OWN, ownPlaceOf, put } from './browserFiles';
import { browserStore } from './browserStore';
import type { Files } from './types';

export const files: Files = {
  folders: { cache: `${OWN}cache/`, documents: `${OWN}documents/` },

  async info(path) {
    const found = await find(path);
    // `find` gives a Blob, 'folder' or undefined, so a missing path has both flags false.
    if (!(found instanceof Blob)) return { exists: found !== undefined, isDirectory: found === 'folder' };
    return { exists: true, isDirectory: false, size: found.size, modifiedAt: found.lastModified };
  },

  async read(path, encoding) {
    const content = await contentOf(path);
    return encoding === 'base64' ? toBase64(new Uint8Array(await content.arrayBuffer())) : content.text();
  },

  write: async (path, data, encoding) => put(path, new Blob([encoding === 'base64' ? fromBase64(data) : data])),
  copy: async (source, target) => put(target, await contentOf(source)),

  async remove(path) {
    const removed = ownPlaceOf(path);
    await (await browserStore()).remove(removed);
    // The slashes keep siblings apart: removing "a/b" forgets "a/b" and "a/b/c", but not "a/bc".
    forgetAddresses((place) => `${place}/`.startsWith(`${removed}/`));
  },

  makeFolder: async (path) => (await browserStore()).makeFolder(ownPlaceOf(path)),

  addressOf,
};
