import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { permissionToSavePhoto, SAVING_NEEDS_PERMISSION } from '@/platform/permissions/permissionToSavePhoto';

/** Puts copies of the app's own files among the phone's pictures. False when the person doesn't allow it. */
export async function saveToLibrary(paths: readonly string[]) {
  if (SAVING_NEEDS_PERMISSION && !(await permissionToSavePhoto())) return false;
  for (const path of paths) await FileSystemService.getInstance().saveFileOutsideAppDirs(path, 'Pictures');
  return true;
}
