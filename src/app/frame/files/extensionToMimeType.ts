import { logger } from '@/app/core/logger';
import { mimeTypeOf } from '@/platform/files/mimeTypes';

/** The MIME type for a file's ending, in any case of letters. */
export function extensionToMimeType(extension: string): string {
  const type = mimeTypeOf(extension);
  if (type) return type;
  logger.warn(
    `Extension '${extension}' not mapped, please add.\n` +
      'See https://developer.mozilla.org/docs/Web/HTTP/Guides/MIME_types/Common_types',
  );
  return 'application/octet-stream';
}
