import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

/** Rotates its content. The animation doesn't depend on the JavaScript thread. */
export const Turning = ({ seconds, children }: { seconds: number; children: ReactNode }) => (
  <Animated.View
    style={[
      StyleSheet.absoluteFill,
      {
        animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
        animationDuration: seconds * 1000,
        animationIterationCount: 'infinite',
        animationTimingFunction: 'linear',
      },
    ]}
  >
    {children}
  </Animated.View>
);
