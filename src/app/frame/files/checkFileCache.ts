import { MINUTE_MS } from '@/app/core/durations';
import { FileSystemService } from './FileSystemService';

/** A phone stores no longer names than 255 characters. */
const LONGEST_NAME = 200;

/** Where the copy of a remote file lies. Different files may have the same name at the end of their addresses. */
export const cachedNameOf = (address: string) =>
  address
    .replace(/^\w+:\/+|[?#].*/g, '')
    .replaceAll(/[^\w.-]/g, '_')
    .slice(-LONGEST_NAME);

/**
 * The address of the downloaded copy of a remote file, if it's younger than the given number of minutes (without a
 * number, of any age). `folder` replaces the cache folder.
 */
export async function checkFileCache(
  address: string,
  ttl = Infinity,
  { folder }: { folder?: string } = {},
): Promise<string | undefined> {
  const service = FileSystemService.getInstance();
  const path = (folder ?? service.appDirs.CacheDir) + cachedNameOf(address);
  const { exists, isDirectory, modifiedAt = 0 } = await service.getInfo(path);
  const isUsable = exists && !isDirectory && Date.now() - modifiedAt <= ttl * MINUTE_MS;
  return isUsable ? service.getShownAddress(path) : undefined;
}
