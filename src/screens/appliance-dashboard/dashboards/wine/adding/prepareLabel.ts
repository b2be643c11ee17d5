import { polygons, xyPoints } from '@/_shared/kuv-ui/components/scan/model/polygons';
import { ImageManuipulatorService } from '@/_shared/kuv-ui/ImageManuipulatorService';
import { logger } from '@/app/core/logger';
import { files } from '@/platform/files/files';
import { photoLibrary } from '@/platform/files/photoLibrary';
import type { Picture } from '@/platform/image/types';
import { IS_IOS } from '@/platform/platformFlags';
import { labelArea, labelSize, MOST_BYTES, QUALITY_STEP, START_QUALITY } from './model/labelPicture';

const ALBUM = 'kUv';

/** Resizes a photo for the service, and crops it to the label. */
async function cutLabel(photo: Picture, isFromLibrary: boolean): Promise<Picture> {
  const service = ImageManuipulatorService.getInstance();
  const size = labelSize(photo, { isIos: IS_IOS, isFromLibrary });
  try {
    const context = await service.manipulateImage(photo.uri);
    let compress = START_QUALITY[IS_IOS ? 'ios' : 'other'];
    let saved = await service.saveImage(context.resize(size), { compress });
    /** Deletes the former version. */
    async function replaceBy(next: Promise<Picture>) {
      const { uri } = saved;
      saved = await next;
      await files.remove(uri);
    }
    while (compress > QUALITY_STEP && ((await files.info(saved.uri)).size ?? 0) > MOST_BYTES) {
      compress = Number((compress - QUALITY_STEP).toFixed(1));
      await replaceBy(service.saveImage(context.reset().resize(size), { compress }));
    }
    const [corner] = xyPoints(saved.width, saved.height, polygons.VWC_VIVINO_SCAN);
    const whole = await service.manipulateImage(saved.uri);
    await replaceBy(service.saveImage(whole.crop(labelArea(saved, corner!))));
    return saved;
  } catch (error) {
    logger.error('[cropImage] error:', error);
    throw error;
  }
}

/**
 * Prepares a photo of a label for the request. On a phone, a cropped library photo is also saved in the app's
 * album; if that fails, the original is used.
 */
export async function prepareLabel(photo: Picture, isFromLibrary: boolean): Promise<Picture> {
  const cut = await cutLabel(photo, isFromLibrary);
  if (!isFromLibrary || !photoLibrary.hasAlbums) return cut;
  const isInAlbum = await photoLibrary.save([cut.uri], ALBUM).catch((error: unknown) => {
    logger.log('[error saving photo in gallery]', error);
    return false;
  });
  if (isInAlbum) return cut;
  await files.remove(cut.uri);
  return photo;
}
