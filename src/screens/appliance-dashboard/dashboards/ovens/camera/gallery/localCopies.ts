import { Platform } from 'react-native';
import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { GALLERY_MEDIA_TYPE } from '@/screens/content/gallery/model/GalleryMedia';
import type { MediaFile } from '../model/galleryMedia';

let lastMillisecond = 0;

export async function downloadTimelapseLocally(address: string) {
  const fileService = FileSystemService.getInstance();
  // Each copy needs a unique name, as several videos may be requested within a millisecond.
  lastMillisecond = Math.max(Date.now(), lastMillisecond + 1);
  const target = `${fileService.appDirs.CacheDir}timelapse_${lastMillisecond}.mp4`;
  const copy = await fileService.fetch(address, target, { authenticated: true, onlyPath: true });
  logger.log('[downloadVideoLocally] downloaded video to:', copy);
  return copy;
}

const removeCopy = (copy: string) =>
  FileSystemService.getInstance()
    .deleteFile(copy)
    .catch((error: unknown) => logger.warn('[shareMedia] failed to cleanup video:', error));

/**
 * Copies by their address. A browser only shares soon after a press, so a film that took longer is kept for the next one.
 */
const kept = new Map<string, string>();
const cameTooLate = (error: unknown) => error instanceof Error && error.name === 'NotAllowedError';

/** On Android, another app only begins to read when the share sheet has closed. These copies last until the next call. */
const beingRead: string[] = [];

/** Calls `work` with the media as local files. The copies of timelapses are deleted afterwards. */
export async function withLocalCopies<Result>(items: readonly MediaFile[], work: (paths: string[]) => Promise<Result>) {
  const copies = new Map<string, string>();
  const paths = items.map(async ({ path, type }) => {
    if (type === GALLERY_MEDIA_TYPE.PHOTO) return path;
    const copy = kept.get(path) ?? (await downloadTimelapseLocally(path));
    kept.delete(path);
    copies.set(path, copy);
    return copy;
  });
  try {
    return await work(await Promise.all(paths));
  } catch (error) {
    if (cameTooLate(error)) {
      for (const [path, copy] of copies) kept.set(path, copy);
      copies.clear();
    }
    throw error;
  } finally {
    // Wait for all downloads, as others may still be running after one has failed.
    await Promise.allSettled(paths);
    const present = [...copies.values()];
    const done = Platform.OS === 'android' ? beingRead.splice(0, Infinity, ...present) : present;
    await Promise.all(done.map(removeCopy));
  }
}
