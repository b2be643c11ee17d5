/*
 * Draws a ring that turns once in 800 ms until it's unmounted.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { spinnerStyle, type SpinnerProps } from '../model/spinnerStyle';

export function Spinner({ size = 24, color }: SpinnerProps) {
  // The initialiser function makes one value for the component's whole life, so a new render
  // doesn't restart the turn.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const spin = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 800, easing: Easing.linear, useNativeDriver: true }),
    );
    spin.start();
    return () => spin.stop();
  }, [turn]);

  // 360° looks like 0°, so the loop has no visible jump.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View aria-hidden style={[spinnerStyle(size, color), { transform: [{ rotate }] }]} />;
}
