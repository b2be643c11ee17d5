import { requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, Platform } from 'react-native';

/** From this API level on, apps can add pictures without a permission. */
const ANDROID_13 = 33;

/** On iOS, adding a picture needs no access to the others, but finding an album needs access to all of them. */
export async function permissionToSavePhoto({ inAlbum = false } = {}): Promise<boolean> {
  if (Platform.OS === 'ios') {
    const { granted, accessPrivileges } = await requestPermissionsAsync(!inAlbum);
    return granted && accessPrivileges !== 'limited';
  }
  if (Platform.OS !== 'android') return false;
  if (Platform.Version >= ANDROID_13) return true;
  const read = await PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE');
  const write = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  return read === 'granted' && write === 'granted';
}
