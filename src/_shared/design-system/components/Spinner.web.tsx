import { StyleSheet, View, type ViewStyle } from 'react-native';
import { spinnerStyle, type SpinnerProps } from '../model/spinnerStyle';

/** The browser turns it by itself, also while a script is busy. */
export const Spinner = ({ size = 24, color }: SpinnerProps) => (
  <View aria-hidden style={[spinnerStyle(size, color), styles.turning]} />
);

const styles = StyleSheet.create({
  // Only browsers know these properties, and only in a style sheet.
  turning: {
    animationDuration: '0.8s',
    animationIterationCount: 'infinite',
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
