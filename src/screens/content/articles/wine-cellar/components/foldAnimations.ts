import { Animated, Easing } from 'react-native';

const spring = {
  stiffness: 100,
  mass: 1,
  damping: 35,
  overshootClamping: false,
  restSpeedThreshold: 0.001,
  restDisplacementThreshold: 0.001,
};

/** "increase" unfolds a part of the header to its height; any other direction folds it away. */
const folding = (fullHeight: number) => (height: Animated.Value, direction: string, opacity: Animated.Value) => {
  const share = direction === 'increase' ? 1 : 0;
  Animated.parallel([
    Animated.timing(opacity, { toValue: share, duration: 150, easing: Easing.linear, useNativeDriver: false }),
    Animated.spring(height, { ...spring, toValue: share * fullHeight, useNativeDriver: false }),
  ]).start();
};

export const onTitleAnimation = folding(48);
export const onControlWidgetAnimation = folding(128);
