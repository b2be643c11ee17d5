import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { GALLERY_MEDIA_TYPE } from '@/screens/content/gallery/model/GalleryMedia';
import type { MediaFile } from '../model/galleryMedia';

let lastMillisecond = 0;

export async function downloadTimelapseLocally(address: string) {
  const fileService = FileSystemService.getInstance();
  // Films that are asked for together must not share a name.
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

/** Hands the media to `work` as files of the phone. The copies of timelapses last only as long as it does. */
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
    // After one download has failed, others may still be under way.
    await Promise.allSettled(paths);
    await Promise.all(copies.map(removeCopy));
  }
}
