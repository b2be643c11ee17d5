import { StyleSheet, View, type ViewStyle } from 'react-native';
import { spinnerStyle, type SpinnerProps } from '../model/spinnerStyle';

/** A CSS animation, which also runs while a script blocks the main thread. */
export const Spinner = ({ size = 24, color }: SpinnerProps) => (
  <View aria-hidden style={[spinnerStyle(size, color), styles.turning]} />
);

const styles = StyleSheet.create({
  // These properties only work in browsers, and only in a style sheet.
  turning: {
    animationDuration: '0.8s',
    animationIterationCount: 'infinite',
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
