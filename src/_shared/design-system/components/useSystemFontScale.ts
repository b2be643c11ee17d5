import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { scaledFontSize, type ScaleLimits } from '../model/scaledFontSize';

const subscribe = (listener: () => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};
const getFontScale = () => Dimensions.get('window').fontScale;

/**
 * The system's font scale, without the other window dimensions: texts don't render again when the window is resized.
 */
export function useSystemFontScale(limits: ScaleLimits = {}) {
  const fontScale = useSyncExternalStore(subscribe, getFontScale, getFontScale);
  return {
    fontScale,
    scaledFontSize: (size: number, overrides: ScaleLimits = {}) =>
      scaledFontSize(size, fontScale, { ...limits, ...overrides }),
  };
}
