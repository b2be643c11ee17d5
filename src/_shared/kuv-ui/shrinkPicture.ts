import type { Picture } from '@/platform/image/types';
import { ImageManuipulatorService } from './ImageManuipulatorService';

/** Writes a picture anew, with its longer side no longer than this. */
export async function shrinkPicture(
  { uri, width, height }: Picture,
  { longest = 720, compress = 0.8 } = {},
): Promise<Picture> {
  const share = Math.min(1, longest / Math.max(width, height, 1));
  const service = ImageManuipulatorService.getInstance();
  const context = await service.manipulateImage(uri);
  const size = { width: Math.round(width * share), height: Math.round(height * share) };
  return service.saveImage(size.width && size.height ? context.resize(size) : context, { compress });
}
