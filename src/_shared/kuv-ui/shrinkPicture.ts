import type { Picture } from '@/platform/image/types';
import { ImageManuipulatorService } from './ImageManuipulatorService';

/** Scales a picture down to this maximum side length. */
export async function shrinkPicture(picture: Picture, { longest = 720, compress = 0.8 } = {}): Promise<Picture> {
  const service = ImageManuipulatorService.getInstance();
  const context = await service.manipulateImage(picture.uri);
  // Not every source provides the size; a saved picture always has it.
  const { width, height } = picture.width && picture.height ? picture : await service.saveImage(context);
  const share = Math.min(1, longest / Math.max(width, height));
  return service.saveImage(context.resize({ width: Math.round(width * share), height: Math.round(height * share) }), {
    compress,
  });
}
