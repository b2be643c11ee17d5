import { Directory, File, FileMode } from './library.native';
import { IS_IOS } from '@/platform/platformFlags';
import { share } from '@/platform/share/share';
import { fileAt } from './fileAt.native';
import type { Outside } from './types';

const CHUNK_BYTES = 1_000_000;

/** The URI of a folder at the top of the shared storage, in the form that the folder picker needs. */
const topFolder = (name: string) =>
  `content://com.android.externalstorage.documents/document/${encodeURIComponent(`primary:${name}`)}`;

/** Copies the content into a new file: a file can't be copied directly into another app's folder. */
async function pour(source: File, target: File) {
  const [from, to] = [source.open(FileMode.ReadOnly), target.open(FileMode.Truncate)];
  try {
    for (let bytes = await from.readBytes(CHUNK_BYTES); bytes.length > 0; bytes = await from.readBytes(CHUNK_BYTES))
      await to.writeBytes(bytes);
  } finally {
    from.close();
    to.close();
  }
}

export const outside: Outside = {
  async save(path, { name, mimeType, folder }) {
    if (IS_IOS) {
      await share.file(path, { title: name, mimeType });
      return path;
    }
    // The picker only fails when it's closed.
    const chosen = await Directory.pickDirectoryAsync(topFolder(folder)).catch(() => undefined);
    if (!chosen) return undefined;
    const copy = chosen.createFile(name, mimeType);
    try {
      await pour(fileAt(path), copy);
    } catch (error) {
      copy.delete();
      throw error;
    }
    return copy.uri;
  },

  open: (path) => fileAt(path).preview(),

  async pick(mimeTypes) {
    const { result } = await File.pickFileAsync({ mimeTypes: [...mimeTypes] });
    return result ? { uri: result.uri, name: result.name, mimeType: result.type, size: result.info().size } : undefined;
  },
};
