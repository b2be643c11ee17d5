import { Platform } from 'react-native';

/** For code that differs on iOS. A browser follows the Android branch. */
export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = !IS_IOS;

/** Android 12 has a permission for Bluetooth, called "Nearby devices". Before, a search needs that for the location. */
export const NEEDS_LOCATION_FOR_BLUETOOTH = Platform.OS === 'android' && Platform.Version < 31;
