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

/** Calls `work` with the media as local files. The copies of timelapses are deleted afterwards. */
export async function withLocalCopies<Result>(items: readonly MediaFile[], work: (paths: string[]) => Promise<Result>) {
  const copies: string[] = [];
  const paths = items.map(async ({ path, type }) => {
    if (type === GALLERY_MEDIA_TYPE.PHOTO) return path;
    const copy = await downloadTimelapseLocally(path);
    copies.push(copy);
    return copy;
  });
  try {
    return await work(await Promise.all(paths));
  } finally {
    // Wait for all downloads, as others may still be running after one has failed.
    await Promise.allSettled(paths);
    await Promise.all(copies.map(removeCopy));
  }
}
