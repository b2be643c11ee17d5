/*
 * Moves a header by writing two shared values, a vertical offset and a height, which the style
 * function reads back. All three functions therefore need the same pair.
 */
import { Easing, withSpring, withTiming, type SharedValue } from 'react-native-reanimated';

const SPRING = { stiffness: 100, mass: 1, damping: 100, overshootClamping: false };
const HEIGHT = 70;
const DURATION = 250;

/** The style of a header that slides away while its page scrolls. */
export function getHeaderStyle(translateY: SharedValue<number>, height: SharedValue<number>) {
  'worklet';
  return { transform: [{ translateY: translateY.get() }], height: height.get() };
}

export function showHeaderAnimation(translateY: SharedValue<number>, height: SharedValue<number>) {
  'worklet';
  translateY.set(withSpring(0, SPRING));
  height.set(withTiming(HEIGHT, { duration: DURATION, easing: Easing.linear }));
}

export function hideHeaderAnimation(translateY: SharedValue<number>, height: SharedValue<number>) {
  'worklet';
  // The offset of -100 exceeds the full height of 70, so the header ends wholly above its place.
  translateY.set(withSpring(-100, SPRING));
  height.set(withSpring(0, { duration: DURATION }));
}
