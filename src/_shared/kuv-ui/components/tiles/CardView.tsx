/*
 * Draws a `View` with a white, rounded ground, which the caller's `style` can override; all other
 * props pass through.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** The white ground under what belongs together. */
export const CardView = ({ style, ...view }: ViewProps) => <View {...view} style={[styles.card, style]} />;

const styles = StyleSheet.create({ card: { borderRadius: 8, backgroundColor: colors.solidWhite } });
