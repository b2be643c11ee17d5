import { checkFileCache } from '@/app/frame/files/checkFileCache';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { IS_IOS } from '@/platform/platformFlags';

/** A file that has been read already, as Android's player wants it. Empty when it couldn't be read. */
export interface ParsedFile {
  isFile: true;
  file: unknown;
}

const targetOf = (service: FileSystemService, location: string) =>
  service.appDirs.CacheDir + service.getFilenameFromPath(location);

/** A picture that only the signed-in person may see, as a text that views can show. */
export async function loadPicture(location: string): Promise<string> {
  const service = FileSystemService.getInstance();
  const path = targetOf(service, location);
  await service.fetch(location, path);
  return `data:image/jpeg;base64, ${await service.readFile(path, { encoding: 'base64' })}`;
}

/** What the device has already is shown at once. The app has more urgent things to do than to renew it. */
const RENEWAL_MS = 5000;

async function renewFile(service: FileSystemService, location: string): Promise<string> {
  const copy = await checkFileCache(location).catch(() => undefined);
  if (copy) await new Promise((resolve) => setTimeout(resolve, RENEWAL_MS));
  return service.fetch(location, targetOf(service, location), { authenticated: false });
}

/** What has come in this session or is on its way: one animation can stand in many places. */
const files = new WeakMap<FileSystemService, Map<string, Promise<string>>>();

/** Brings a file that everybody may see into the cache, and gives the address of the copy. */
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
