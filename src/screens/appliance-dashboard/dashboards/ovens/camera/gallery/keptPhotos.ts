import { personalValue } from '@/account/session/personalStorage';
import type { Photo } from '@/screens/content/gallery/model/GalleryMedia';

/**
 * Photos by camera. The list and the files are kept after a sign-out, as the session may simply have expired. The list
 * can only be read by the same person.
 */
export const keptPhotos = personalValue<Record<string, Photo[] | undefined>>('galleryPhotos');
