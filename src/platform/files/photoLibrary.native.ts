/*
 * Stores files in the phone's photo library, one by one, after a single request for permission.
 */
import { Album, Asset } from 'expo-media-library';
import { permissionToSavePhoto } from '@/platform/permissions/permissionToSavePhoto';
import type { PhotoLibrary } from './types';

async function store(path: string, albumName: string | undefined) {
  const album = albumName ? await Album.get(albumName) : undefined;
  // A new album is created with the file already in it, so creating an asset as well would store
  // it twice.
  if (albumName && !album) await Album.create(albumName, [path]);
  else await Asset.create(path, album ?? undefined);
}

export const photoLibrary: PhotoLibrary = {
  hasAlbums: true,
  async save(paths, album) {
    if (!(await permissionToSavePhoto({ inAlbum: !!album }))) return false;
    // One after the other: the first may create the album.
    for (const path of paths) await store(path, album);
    return true;
  },
};
