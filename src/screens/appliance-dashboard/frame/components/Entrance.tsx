/*
 * Runs one value from 0 to 1 and derives opacity, offset and scale from it, so the three stay in
 * step.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { EntranceProps } from '../model/scaleAnimation';

/** Animates its children when they mount. The animation runs natively, not in JavaScript. */
export function Entrance({ entering, style, children }: EntranceProps) {
  // Equal ends leave a property unchanged, so an entrance names only what it animates.
  const { duration, delay = 0, opacity = [1, 1], offset = [0, 0], scale = [1, 1] } = entering;
  // Created once and kept, as a new value on each render would restart from 0.
  const [share] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const animation = Animated.timing(share, {
      toValue: 1,
      duration,
      delay,
      easing: Easing.out(Easing.quad),
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [share, duration, delay]);

  // Maps the share onto a pair of ends: halfway, an offset of [20, 0] gives 10.
  const along = (ends: readonly number[]) => share.interpolate({ inputRange: [0, 1], outputRange: [...ends] });
  const pose = { opacity: along(opacity), transform: [{ translateY: along(offset) }, { scale: along(scale) }] };
  return <Animated.View style={[style, pose]}>{children}</Animated.View>;
}
