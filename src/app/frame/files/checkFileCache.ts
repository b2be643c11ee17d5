import { FileSystemService } from './FileSystemService';

const MINUTE_MS = 60_000;

/**
 * The address of the copy that an earlier download has left of a remote file, if it's younger than so many minutes, or
 * of any age. `folder` is where to look, when it isn't the cache.
 */
export async function checkFileCache(
  address: string,
  ttl = Infinity,
  { folder }: { folder?: string } = {},
): Promise<string | undefined> {
  const service = FileSystemService.getInstance();
  const path = (folder ?? service.appDirs.CacheDir) + service.getFilenameFromPath(address);
  const { exists, isDirectory, modifiedAt = 0 } = await service.getInfo(path);
  const isUsable = exists && !isDirectory && Date.now() - modifiedAt <= ttl * MINUTE_MS;
  return isUsable ? service.getShownAddress(path) : undefined;
}
