import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { scaledFontSize, type ScaleLimits } from '../model/scaledFontSize';

const subscribe = (listener: () => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};
const getFontScale = () => Dimensions.get('window').fontScale;

/** Follows the system's font-size setting, and nothing else of the window: texts don't render again when it's resized. */
export function useSystemFontScale(limits: ScaleLimits = {}) {
  const fontScale = useSyncExternalStore(subscribe, getFontScale, getFontScale);
  return {
    fontScale,
    scaledFontSize: (size: number, overrides: ScaleLimits = {}) =>
      scaledFontSize(size, fontScale, { ...limits, ...overrides }),
  };
}
