import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { files } from '@/platform/files/files';
import type { Picture } from '@/platform/image/types';

let count = 0;

/** The folders in which a phone's libraries store temporary copies. A file elsewhere is the person's original. */
const isCopy = (uri: string) => /\/(caches?|tmp)\//i.test(uri);

/**
 * Moves a file from a camera, gallery, editor or file picker to the person's own files, which are deleted at the end of
 * the session, and returns its new address.
 */
export async function keepFile(uri: string, ending: string): Promise<string> {
  const service = FileSystemService.getInstance();
  const path = `${service.appDirs.CacheDir}pictures/${Date.now()}-${(count += 1)}.${ending}`;
  await service.copyFile(uri, path);
  if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
  else if (isCopy(uri)) await files.remove(uri);
  return service.getShownAddress(path);
}

export const keepPicture = async <Kept extends Picture>(picture: Kept, ending = 'jpg'): Promise<Kept> => ({
  ...picture,
  uri: await keepFile(picture.uri, ending),
});
