/*
 * Gives the permissions of several Expo libraries one form. `check` and `request` look up the
 * permission's entry in `sources`, call the library, and pass the response through `statusOf`,
 * which reduces it to a single status. The accuracy of the location is read separately, as the
 * platforms report it differently.
 */
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { Accelerometer } from 'expo-sensors';
import type { Permission, Permissions, PermissionStatus } from './types';

/**
 * The part of the libraries' responses that `statusOf` needs. Only some responses have
 * `accessPrivileges`.
 */
interface Response {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: 'all' | 'limited' | 'none';
}

/** Each permission is requested by its own library, which is loaded on first use. */
const sources: Record<Permission, Record<'check' | 'request', () => Promise<Response>>> = {
  location: {
    check: () => Location.getForegroundPermissionsAsync(),
    request: () => Location.requestForegroundPermissionsAsync(),
  },
  backgroundLocation: {
    check: () => Location.getBackgroundPermissionsAsync(),
    async request() {
      // The background permission is only granted after the foreground one.
      const inFront = await Location.requestForegroundPermissionsAsync();
      // After a refusal the foreground's response is returned, so its `canAskAgain` decides
      // between "denied" and "blocked".
      return inFront.granted ? Location.requestBackgroundPermissionsAsync() : inFront;
    },
  },
  camera: {
    check: () => ImagePicker.getCameraPermissionsAsync(),
    request: () => ImagePicker.requestCameraPermissionsAsync(),
  },
  photoLibrary: {
    check: () => ImagePicker.getMediaLibraryPermissionsAsync(),
    request: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
  },
  notifications: {
    check: () => Notifications.getPermissionsAsync(),
    request: () => Notifications.requestPermissionsAsync(),
  },
  exactAlarms: {
    check: () => Notifications.getExactAlarmPermissionsAsync(),
    request: () => Notifications.requestExactAlarmPermissionsAsync(),
  },
  motion: {
    check: () => Accelerometer.getPermissionsAsync(),
    request: () => Accelerometer.requestPermissionsAsync(),
  },
};

function statusOf({ granted, canAskAgain, accessPrivileges }: Response): PermissionStatus {
  // Has to come before `granted`, since a response can have both: granted, but for some photos
  // only.
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  // Not granted and `canAskAgain` true gives "denied"; with false, only the settings can change
  // it.
  return canAskAgain ? 'denied' : 'blocked';
}

export const permissions: Permissions = {
  check: async (permission) => statusOf(await sources[permission].check()),
  request: async (permission) => statusOf(await sources[permission].request()),
  async locationAccuracy() {
    const { ios, android } = await Location.getForegroundPermissionsAsync();
    // The values of iOS are returned unchanged; those of Android are translated below.
    if (ios) return ios.accuracy;
    if (android?.accuracy === 'none') return undefined;
    // "fine" becomes "full", and "coarse" becomes "reduced". Without details from either platform
    // the result is undefined.
    return android && (android.accuracy === 'fine' ? 'full' : 'reduced');
  },
};
