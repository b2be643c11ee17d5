/*
 * Makes one file of a receipt's photos. A single path is returned as it is; several are read,
 * turned into JPEG where necessary, and written to the cache directory as a PDF.
 */
import { shrinkPicture } from '@/_shared/kuv-ui/shrinkPicture';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { fromBase64, toBase64 } from '@/platform/files/base64';
import { LONGEST_SIDE } from '../model/photoSize';
import { pdfOfPhotos } from '../model/pdfOfPhotos';

/**
 * Goes by the content, as the ending of a file's name needn't match its kind.
 */
const isJpeg = (base64: string) => base64.startsWith('/9j/');

/** Several pages become one document, since an appliance keeps one file. */
export async function joinPhotos(paths: readonly string[]) {
  if (paths.length === 1) return { file: paths[0]!, isPdf: false };
  const service = FileSystemService.getInstance();
  const contentOf = (path: string) => service.readFile(path, { encoding: 'base64' });
  // `Promise.all` keeps the order of `paths`, whichever photo is read first, so the pages don't
  // get mixed up.
  const photos = await Promise.all(
    paths.map(async (path) => {
      const content = await contentOf(path);
      // A small picture of the gallery may be of another kind.
      if (isJpeg(content)) return content;
      return contentOf((await shrinkPicture({ uri: path, width: 0, height: 0 }, { longest: LONGEST_SIDE })).uri);
    }),
  );
  // The time in the name keeps documents made at different moments apart.
  const file = `${service.appDirs.CacheDir}receipts/${Date.now()}.pdf`;
  await service.writeFile(file, toBase64(pdfOfPhotos(photos.map(fromBase64))), { encoding: 'base64' });
  return { file, isPdf: true };
}
