import { cachedNameOf, checkFileCache } from '@/app/frame/files/checkFileCache';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { IS_IOS } from '@/platform/platformFlags';

/** A parsed animation file, as Android's player needs it. Empty when it couldn't be read. */
export interface ParsedFile {
  isFile: true;
  file: unknown;
}

/** What is used in several places is loaded once in a session. */
function loadedOnce(load: (service: FileSystemService, location: string) => Promise<string>) {
  const sessions = new WeakMap<FileSystemService, Map<string, Promise<string>>>();
  return (location: string): Promise<string> => {
    const service = FileSystemService.getInstance();
    const known = sessions.get(service) ?? new Map<string, Promise<string>>();
    sessions.set(service, known);
    const loading = known.get(location) ?? load(service, location);
    known.set(location, loading);
    loading.catch(() => known.delete(location));
    return loading;
  };
}

let pictures = 0;

/** Loads a picture that requires the session, as a data URL. */
export const loadPicture = loadedOnce(async (service, location) => {
  // The photos of two pets may have the same file name.
  const path = `${service.appDirs.CacheDir}${(pictures += 1)}-${service.getFilenameFromPath(location)}`;
  await service.fetch(location, path);
  return `data:image/jpeg;base64,${await service.readFile(path, { encoding: 'base64' })}`;
});

/** A cached file is shown at once, and only updated after this delay, to keep the network free for the app's start. */
const RENEWAL_MS = 5000;

/** Downloads a public file into the cache, and returns the address of the copy. */
export const loadFile = loadedOnce(async (service, location) => {
  const copy = await checkFileCache(location).catch(() => undefined);
  if (copy) await new Promise((resolve) => setTimeout(resolve, RENEWAL_MS));
  const target = service.appDirs.CacheDir + cachedNameOf(location);
  return service.fetch(location, target, { authenticated: false });
});

export async function parseOnAndroid(location: string): Promise<string | ParsedFile> {
  if (IS_IOS || !location.includes('file:///')) return location;
  return { isFile: true, file: await FileSystemService.getInstance().getFileFromFileUri(location) };
}
