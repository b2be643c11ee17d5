/*
 * Draws a reading as a bar that is filled from the left. The gradient spans the full width, and a
 * rounded edge and a cover hide the part beyond the reading: at a width of 40, the first 40 per
 * cent stay visible.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { gradientFill } from '@/_shared/kuv-ui/components/charts/gradientFill';
import { InvertedBorderRadius } from '@/generated/icons/signs';

const HEIGHT = 12;
/**
 * Keeps the bar filling from the left in right-to-left layouts too.
 */
const leftToRight = { direction: 'ltr' } as const;
const redToGreen = gradientFill(['#ff3434', '#ff3434', '#ffb000', '#ffb000', '#59de70', '#59de70'], 267);

/** A bar with a gradient from green to red, which is visible up to `width` per cent. */
export function ReadingBar({ width = 0 }: { width?: number }) {
  // Zero, negative and missing widths give a plain bar without a gradient. Widths above 100 are
  // held by maxWidth, so 250 looks like 100.
  if (width <= 0) return <View style={[styles.bar, styles.blank]} />;
  return (
    <View style={[styles.bar, leftToRight, redToGreen]}>
      <View style={{ width: `${width}%`, maxWidth: '100%' }} />
      <InvertedBorderRadius width={HEIGHT / 2} height={HEIGHT} fill={colors.botticelli} />
      <View style={styles.cover} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: HEIGHT, borderRadius: HEIGHT, overflow: 'hidden' },
  blank: { backgroundColor: colors.alto },
  cover: { flex: 1, marginLeft: -0.5, backgroundColor: colors.botticelli },
});
