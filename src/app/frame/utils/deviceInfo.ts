import { Dimensions, StatusBar, type ScaledSize } from 'react-native';
import { IS_ANDROID, IS_IOS } from '@/platform/platformFlags';

export interface ScreenInfo {
  screenDimensions: ScaledSize;
  screenWidth: number;
  screenHeight: number;
  windowDimensions: ScaledSize;
  windowWidth: number;
  windowHeight: number;
  isAndroid: boolean;
  isIos: boolean;
}

let read: ScreenInfo | undefined;

/** The sizes of the screen and of the app's window, as they were when first asked for. */
export function deviceInfo(): ScreenInfo {
  const [screen, window] = [Dimensions.get('screen'), Dimensions.get('window')];
  return (read ??= {
    screenDimensions: screen,
    screenWidth: screen.width,
    screenHeight: screen.height,
    windowDimensions: window,
    windowWidth: window.width,
    windowHeight: window.height,
    isAndroid: IS_ANDROID,
    isIos: IS_IOS,
  });
}

/** Either side of the window of a phone with a notch. */
const NOTCHED = new Set([780, 812, 844, 896, 926]);
const NOTCH = 78;

function usableHeight(): number {
  const { windowWidth, windowHeight, isIos } = deviceInfo();
  const longSide = Math.max(windowWidth, windowHeight);
  if (windowWidth > windowHeight) return longSide;
  if (!isIos) return longSide - (StatusBar.currentHeight ?? 0);
  return NOTCHED.has(windowWidth) || NOTCHED.has(windowHeight) ? longSide - NOTCH : longSide;
}

/** A share of the screen's height, in percent. */
export const RFPercentage = (percent: number) => Math.round((percent * usableHeight()) / 100);

/** A size that was drawn for a screen of the reference height. */
export const RFValue = (size: number, referenceHeight = 680) => Math.round((size * usableHeight()) / referenceHeight);
