/** Stores file contents by path, such as "cache/photo.png". */
interface FileStore {
  /** The content, "folder" for a folder, or undefined. */
  find(place: string): Promise<File | 'folder' | undefined>;
  write(place: string, content: Blob): Promise<void>;
  makeFolder(place: string): Promise<void>;
  /** An empty path removes everything. */
  remove(place: string): Promise<void>;
}

/** A folder of its own, since the browser's private file system also holds the database. */
const ROOT = 'kuv-files';

const orNothing = (error: unknown) => {
  if (['NotFoundError', 'TypeMismatchError'].includes((error as DOMException).name)) return undefined;
  throw error;
};

const split = (place: string) => {
  const names = [ROOT, ...place.split('/').filter(Boolean)];
  return { folders: names.slice(0, -1), name: names.at(-1)! };
};

function onDisk(disk: FileSystemDirectoryHandle): FileStore {
  const folder = async (names: readonly string[], create = false) => {
    let found = disk;
    for (const name of names) found = await found.getDirectoryHandle(name, { create });
    return found;
  };
  return {
    async find(place) {
      const { folders, name } = split(place);
      const parent = await folder(folders).catch(orNothing);
      const file = await parent?.getFileHandle(name).catch(orNothing);
      if (file) return file.getFile();
      return (await parent?.getDirectoryHandle(name).catch(orNothing)) && 'folder';
    },
    async write(place, content) {
      const { folders, name } = split(place);
      const parent = await folder(folders, true);
      const isNew = !(await parent.getFileHandle(name).catch(orNothing));
      const writable = await (await parent.getFileHandle(name, { create: true })).createWritable();
      try {
        // The old content is only replaced when the stream is closed.
        await writable.write(content);
        await writable.close();
      } catch (error) {
        await writable.abort().catch(() => undefined);
        if (isNew) await parent.removeEntry(name);
        throw error;
      }
    },
    async makeFolder(place) {
      const { folders, name } = split(place);
      await folder([...folders, name], true);
    },
    async remove(place) {
      const { folders, name } = split(place);
      await (await folder(folders)).removeEntry(name, { recursive: true });
    },
  };
}

/** The fallback for browsers without file storage, or in a private window: files last until the page is closed. */
function inMemory(): FileStore {
  const contents = new Map<string, File | 'folder'>();
  return {
    find: async (place) => contents.get(place),
    async write(place, content) {
      contents.set(place, new File([content], split(place).name));
    },
    async makeFolder(place) {
      contents.set(place, 'folder');
    },
    async remove(place) {
      for (const name of contents.keys())
        if (name === place || name.startsWith(place && `${place}/`)) contents.delete(name);
    },
  };
}

async function open(): Promise<FileStore> {
  try {
    if ('createWritable' in FileSystemFileHandle.prototype) return onDisk(await navigator.storage.getDirectory());
  } catch {
    // Neither a file nor a folder.
  }
  return inMemory();
}

let opened: Promise<FileStore> | undefined;

export const browserStore = () => (opened ??= open());
