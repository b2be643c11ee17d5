import type { Picture } from '@/platform/image/types';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { ImageManuipulatorService } from './ImageManuipulatorService';
import { keepPicture } from './keepPicture';

/**
 * Lets the person pick a picture, and saves it anew as a JPEG: the file from the gallery may also contain when and where
 * it was taken. Undefined when they cancel.
 */
export async function pickPicture(): Promise<Picture | undefined> {
  const { picturePicker } = await import('@/platform/image/picturePicker');
  const picked = await picturePicker.pick();
  if (!picked) return undefined;
  const original = await keepPicture(picked);
  const editor = ImageManuipulatorService.getInstance();
  try {
    return await editor.saveImage(await editor.manipulateImage(original.uri), { compress: 0.9 });
  } finally {
    void FileSystemService.getInstance()
      .deleteFile(original.uri)
      .catch(() => undefined);
  }
}
