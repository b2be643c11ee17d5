import { PermissionsAndroid, Platform } from 'react-native';
import { permissions } from './permissions';

export const SAVING_NEEDS_PERMISSION: boolean = true;

/** From this API level on, apps can add pictures without a permission. */
const ANDROID_13 = 33;

export async function permissionToSavePhoto(): Promise<boolean> {
  if (Platform.OS === 'ios') return (await permissions.request('photoLibrary')) === 'granted';
  if (Platform.OS !== 'android') return false;
  if (Platform.Version >= ANDROID_13) return true;
  const read = await PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE');
  const write = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  return read === 'granted' && write === 'granted';
}
