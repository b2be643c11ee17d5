import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { permissionToSavePhoto, SAVING_NEEDS_PERMISSION } from '@/platform/permissions/permissionToSavePhoto';

/** Copies the app's own files to the phone's photo library. False without the permission. */
export async function saveToLibrary(paths: readonly string[]) {
  if (SAVING_NEEDS_PERMISSION && !(await permissionToSavePhoto())) return false;
  for (const path of paths) await FileSystemService.getInstance().saveFileOutsideAppDirs(path, 'Pictures');
  return true;
}
