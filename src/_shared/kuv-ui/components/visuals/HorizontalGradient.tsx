import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { gradientFill } from '../charts/gradientFill';

interface HorizontalGradientProps {
  /** Of both fades. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades out both ends of its content, such as a scrolling row, to the page's background. */
export const HorizontalGradient = ({ style, children }: HorizontalGradientProps) => (
  <View style={styles.strip}>
    <View style={[styles.fade, styles.left, style]} />
    {children}
    <View style={[styles.fade, styles.right, style]} />
  </View>
);

const ground = [1, 0.5, 0, 0].map((opacity) => `rgba(244, 243, 239, ${opacity})`);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  fade: { position: 'absolute', zIndex: 10, width: 30, height: 80, pointerEvents: 'none' },
  left: { left: 0, ...gradientFill(ground, 90) },
  right: { right: 0, ...gradientFill(ground.toReversed(), 90) },
});
