import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** A CSS animation, which also runs while a script blocks the main thread. */
export const Pulse = ({ children }: { children: ReactNode }) => <View style={styles.breathing}>{children}</View>;

const styles = StyleSheet.create({
  // These properties only work in browsers, and only in a style sheet.
  breathing: {
    flexGrow: 1,
    animationDirection: 'alternate',
    animationDuration: '0.8s',
    animationIterationCount: 'infinite',
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0.45 } },
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
