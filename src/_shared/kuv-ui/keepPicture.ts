import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { files } from '@/platform/files/files';
import type { Picture } from '@/platform/image/types';

let count = 0;

/** Where the libraries of a phone leave their copies. What lies elsewhere is the person's original. */
const isCopy = (uri: string) => /\/caches?\//i.test(uri);

/**
 * Moves a picture that a camera, the gallery or an editor has left somewhere to the person's own files, which end with
 * the session, and gives its new address.
 */
export async function keepPicture<Kept extends Picture>(picture: Kept, ending = 'jpg'): Promise<Kept> {
  const service = FileSystemService.getInstance();
  const path = `${service.appDirs.CacheDir}pictures/${Date.now()}-${(count += 1)}.${ending}`;
  await service.copyFile(picture.uri, path);
  if (picture.uri.startsWith('blob:')) URL.revokeObjectURL(picture.uri);
  else if (isCopy(picture.uri)) await files.remove(picture.uri);
  return { ...picture, uri: await service.getShownAddress(path) };
}
