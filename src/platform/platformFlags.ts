import { Platform } from 'react-native';

/** For code that differs on iOS. A browser follows the Android branch. */
export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = !IS_IOS;
