import { packagedName } from '@/media/pictures/model/contentPicture';
import { files } from '@/platform/files/files';

/**
 * The current path of a stored photo. Only the file name is reliable, as iOS moves the app's folders with each update.
 * Photos aren't in the session's folder, as that is cleared on sign-out. Those of the demo come with the app.
 */
export const placeOfPhoto = (path: string) =>
  packagedName(path) ? path : files.folders.documents + path.slice(path.lastIndexOf('/') + 1);
