import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import type { EditingContext, Picture, PictureFormat } from '@/platform/image/types';
import { keepPicture } from './keepPicture';

export const ImageManipulatorSaveFormat = {
  JPEG: 'jpeg',
  PNG: 'png',
  WEBP: 'webp',
} as const satisfies Record<string, PictureFormat>;

export interface SaveImageOptions {
  format?: PictureFormat;
  /** The picture's quality, from 0 to 1. */
  compress?: number;
}

/** The editor's library is loaded with the first picture. */
const editor = async () => (await import('@/platform/image/pictureEditor')).pictureEditor;

async function reporting<T>(operation: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    logger.error(`[ImageManuipulatorService] | Error in ${operation}`, error);
    throw error;
  }
}

/** Makes pictures smaller before they are shown, kept or sent. */
export class ImageManuipulatorService {
  private static instance?: ImageManuipulatorService;

  static getInstance(): ImageManuipulatorService {
    this.instance ??= new ImageManuipulatorService();
    return this.instance;
  }

  /**
   * Opens a picture for editing. The changes only affect the file that `saveImage` writes; the original is unchanged.
   */
  async manipulateImage(uri: string): Promise<EditingContext> {
    const service = FileSystemService.getInstance();
    if (!(await service.exists(uri)))
      throw new Error(`[ImageManuipulatorService] | Error in manipulateImage | No file at this uri: ${uri}`);
    return reporting('manipulateImage', async () => (await editor()).open(await service.getShownAddress(uri)));
  }

  saveImage(context: EditingContext, options: SaveImageOptions = {}): Promise<Picture> {
    const { format = ImageManipulatorSaveFormat.JPEG, compress = 1 } = options;
    return reporting('saveImage', async () =>
      keepPicture(await (await editor()).save(context, { format, compress }), format === 'jpeg' ? 'jpg' : format),
    );
  }
}
