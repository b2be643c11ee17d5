/*
 * Implements the file operations on the phone's file system. Writing and copying both fill a file
 * that putWhole hands them, instead of opening the target themselves.
 */
import { Directory, Paths } from './library.native';
import { fileAt } from './fileAt.native';
import { putWhole } from './putWhole.native';
import type { Files } from './types';

/** A subfolder of the device's folders, since libraries also store files there. */
const ownIn = (folder: Directory) => new Directory(folder, 'kuv');

/**
 * Folders and files have separate classes, so the path is looked up before one is chosen.
 */
const at = (path: string) => (Paths.info(path).isDirectory ? new Directory(path) : fileAt(path));

export const files: Files = {
  get folders() {
    // Any number of slashes at the end becomes exactly one, so that callers can append a name
    // directly.
    const [cache, documents] = [Paths.cache, Paths.document].map(
      (folder) => `${ownIn(folder).uri.replace(/\/*$/, '')}/`,
    );
    return { cache: cache!, documents: documents! };
  },

  async info(path) {
    const { exists, isDirectory } = Paths.info(path);
    // Size and time are only read for an existing file.
    if (!exists || isDirectory) return { exists, isDirectory: isDirectory ?? false };
    const { size, modificationTime } = fileAt(path).info();
    return { exists, isDirectory: false, size, modifiedAt: modificationTime };
  },

  read: (path, encoding) => (encoding === 'base64' ? fileAt(path).base64() : fileAt(path).text()),
  write: (path, data, encoding) => putWhole(path, (part) => part.write(data, { encoding })),
  copy: (source, target) => putWhole(target, (part) => fileAt(source).copy(part)),
  remove: async (path) => at(path).delete(),
  // Creates missing parents, and accepts a folder that already exists.
  makeFolder: async (path) => new Directory(path).create({ intermediates: true, idempotent: true }),

  addressOf: async (path) => path,
};
