import { cachedNameOf, checkFileCache } from '@/app/frame/files/checkFileCache';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { IS_IOS } from '@/platform/platformFlags';

/** A parsed animation file, as Android's player needs it. Empty when it couldn't be read. */
export interface ParsedFile {
  isFile: true;
  file: unknown;
}

let pictures = 0;

async function fetchPicture(location: string): Promise<string> {
  const service = FileSystemService.getInstance();
  // Two pictures may have the same file name.
  const path = `${service.appDirs.CacheDir}${(pictures += 1)}-${service.getFilenameFromPath(location)}`;
  await service.fetch(location, path);
  return `data:image/jpeg;base64,${await service.readFile(path, { encoding: 'base64' })}`;
}

const picturesUnderWay = new Map<string, Promise<string>>();

/**
 * Loads a picture that requires the session, as a data URL. Places that need it at once share it, but it isn't kept: a new
 * photo may have the address of the last one.
 */
export function loadPicture(location: string): Promise<string> {
  const loading =
    picturesUnderWay.get(location) ?? fetchPicture(location).finally(() => picturesUnderWay.delete(location));
  picturesUnderWay.set(location, loading);
  return loading;
}

/** A cached file is shown at once, and only updated after this delay, to keep the network free for the app's start. */
const RENEWAL_MS = 5000;

async function renewFile(service: FileSystemService, location: string): Promise<string> {
  const copy = await checkFileCache(location).catch(() => undefined);
  if (copy) await new Promise((resolve) => setTimeout(resolve, RENEWAL_MS));
  return service.fetch(location, service.appDirs.CacheDir + cachedNameOf(location), { authenticated: false });
}

/** The files that are loaded or loading in this session, so that an animation used in several places is loaded once. */
const files = new WeakMap<FileSystemService, Map<string, Promise<string>>>();

/** Downloads a public file into the cache, and returns the address of the copy. */
export function loadFile(location: string): Promise<string> {
  const service = FileSystemService.getInstance();
  const known = files.get(service) ?? new Map<string, Promise<string>>();
  files.set(service, known);
  const loading = known.get(location) ?? renewFile(service, location);
  known.set(location, loading);
  loading.catch(() => known.delete(location));
  return loading;
}

export async function parseOnAndroid(location: string): Promise<string | ParsedFile> {
  if (IS_IOS || !location.includes('file:///')) return location;
  return { isFile: true, file: await FileSystemService.getInstance().getFileFromFileUri(location) };
}
