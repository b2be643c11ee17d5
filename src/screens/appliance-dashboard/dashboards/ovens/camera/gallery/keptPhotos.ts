import { personalValue } from '@/account/personalStorage';
import type { Photo } from '@/screens/content/gallery/model/GalleryMedia';

/** By camera. List and files outlive a sign-out, which may come by itself; only its person finds the list. */
export const keptPhotos = personalValue<Record<string, Photo[] | undefined>>('galleryPhotos');
