/*
 * Repeats a fade from full opacity to 0.45 and back, 1.6 seconds in all, for as long as it's
 * mounted.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

const breath = { duration: 800, useNativeDriver: true };

/** Fades its content in and out, as a loading indicator. */
export function Pulse({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const breathe = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { toValue: 0.45, ...breath }),
        Animated.timing(opacity, { toValue: 1, ...breath }),
      ]),
    );
    breathe.start();
    // Without this, the endless loop would go on after unmounting.
    return () => breathe.stop();
  }, [opacity]);
  return <Animated.View style={{ flexGrow: 1, opacity }}>{children}</Animated.View>;
}
