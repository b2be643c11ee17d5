import { useEffect, useState } from 'react';
import { logger } from '@/app/core/logger';
import { EncodingType, FileSystemService } from '@/app/frame/files/FileSystemService';

/** Writes a picture to the cache folder, and resolves with its path; undefined on failure. */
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

/**
 * The path of a temporary file with the picture, for sharing and saving. The file is deleted when the picture isn't
 * shown any more.
 */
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
