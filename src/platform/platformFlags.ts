import { Platform } from 'react-native';

/** For code that differs on iOS. A browser follows the Android branch. */
export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = !IS_IOS;

/** Whether a field in use brings up a keyboard that covers part of the page. */
export const HAS_SCREEN_KEYBOARD = Platform.OS !== 'web' || (globalThis.navigator?.maxTouchPoints ?? 0) > 0;
