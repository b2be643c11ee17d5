import { shrinkPicture } from '@/_shared/kuv-ui/shrinkPicture';
import { logger } from '@/app/core/logger';
import type { Picture } from '@/platform/image/types';

const LONGEST = 720;

/** Makes a large picture of the gallery smaller. Any other stays as the person picked it. */
export async function fitPhoto(picture: Picture, compress: number): Promise<Picture> {
  const { width, height } = picture;
  if (!width || !height || Math.max(width, height) < LONGEST) return picture;
  try {
    return await shrinkPicture(picture, { longest: LONGEST, compress });
  } catch (error) {
    logger.warn('Error resizing image: ', error);
    return picture;
  }
}
