import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** The browser fades it by itself, also while a script is busy. */
export const Pulse = ({ children }: { children: ReactNode }) => <View style={styles.breathing}>{children}</View>;

const styles = StyleSheet.create({
  // Only browsers know these properties, and only in a style sheet.
  breathing: {
    flexGrow: 1,
    animationDirection: 'alternate',
    animationDuration: '0.8s',
    animationIterationCount: 'infinite',
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0.45 } },
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
