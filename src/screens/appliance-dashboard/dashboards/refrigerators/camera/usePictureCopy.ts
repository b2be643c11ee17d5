import { useEffect, useState } from 'react';
import { logger } from '@/app/core/logger';
import { EncodingType, FileSystemService } from '@/app/frame/files/FileSystemService';

/** Writes a picture into the cache, and tells where. Nothing when that fails. */
async function saveImagePath(files: FileSystemService, base64: string) {
  const path = `${files.appDirs.CacheDir}${Date.now()}.jpeg`;
  try {
    await files.writeFile(path, base64, { encoding: EncodingType.Base64 });
    return path;
  } catch (error) {
    logger.error('ERROR:', error);
    return undefined;
  }
}

/** The path of a file with the picture, for sharing and saving. It's kept only for as long as the picture is shown. */
export function usePictureCopy(base64: string | undefined) {
  const [copy, setCopy] = useState<{ base64: string; path: string | undefined }>();
  useEffect(() => {
    if (!base64) return;
    const files = FileSystemService.getInstance();
    const written = saveImagePath(files, base64);
    void written.then((path) => setCopy({ base64, path }));
    return () => {
      setCopy(undefined);
      written
        .then((path) => (path ? files.deleteFile(path) : undefined))
        .catch((error: unknown) => logger.warn('A picture could not be removed', error));
    };
  }, [base64]);
  return copy?.base64 === base64 ? copy?.path : undefined;
}
