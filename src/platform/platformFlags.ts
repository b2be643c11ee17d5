import { Platform } from 'react-native';

/** Where iOS goes its own way. A browser goes Android's. */
export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = !IS_IOS;
