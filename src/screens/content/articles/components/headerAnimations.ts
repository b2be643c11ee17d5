/*
 * Moves a header's two animated values in parallel. Hiding springs the first to -100 while the
 * second runs linearly to 0, and showing brings both back to HEADER_SHOWN. Starting one stops what
 * still runs on the same values, so either may interrupt the other.
 */
import { Animated, Easing, Platform } from 'react-native';
import { IS_IOS } from '@/platform/platformFlags';

/** Where both values of a header rest while it's shown. */
export const HEADER_SHOWN = IS_IOS ? 13 : 0;

/**
 * Browsers have no native animation driver, so there the animations run in JavaScript.
 */
const useNativeDriver = Platform.OS !== 'web';
const spring = {
  stiffness: 100,
  mass: 1,
  damping: 100,
  overshootClamping: false,
  restSpeedThreshold: 0.001,
  restDisplacementThreshold: 0.001,
  useNativeDriver,
};

export const hideHeaderAnimation = (offset: Animated.Value, second: Animated.Value) =>
  Animated.parallel([
    Animated.spring(offset, { ...spring, toValue: -100 }),
    Animated.timing(second, { toValue: 0, duration: 250, easing: Easing.linear, useNativeDriver }),
  ]).start();

export const showHeaderAnimation = (offset: Animated.Value, second: Animated.Value) =>
  Animated.parallel([
    Animated.timing(second, { toValue: HEADER_SHOWN, duration: 250, easing: Easing.elastic(1), useNativeDriver }),
    Animated.spring(offset, { ...spring, toValue: HEADER_SHOWN }),
  ]).start();
