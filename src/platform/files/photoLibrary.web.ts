/*
 * Downloads each file under its own name, ignoring the album; no permission is asked, so it
 * resolves with true.
 */
import { nameOf } from './browserFiles';
import { download } from './outside.web';
import type { PhotoLibrary } from './types';

export const photoLibrary: PhotoLibrary = {
  hasAlbums: false,
  async save(paths) {
    for (const path of paths) await download(path, nameOf(path));
    return true;
  },
};
