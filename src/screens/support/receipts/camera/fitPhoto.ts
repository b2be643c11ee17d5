import { shrinkPicture } from '@/_shared/kuv-ui/shrinkPicture';
import { logger } from '@/app/core/logger';
import type { Picture } from '@/platform/image/types';
import { LONGEST_SIDE } from '../model/photoSize';

/** Makes a large picture of the gallery smaller. Any other stays as the person picked it. */
export async function fitPhoto(picture: Picture, compress: number): Promise<Picture> {
  const { width, height } = picture;
  if (!width || !height || Math.max(width, height) < LONGEST_SIDE) return picture;
  try {
    return await shrinkPicture(picture, { longest: LONGEST_SIDE, compress });
  } catch (error) {
    logger.warn('Error resizing image: ', error);
    return picture;
  }
}
