import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes, spacing } from '@/_shared/design-system/model/legacyTheme';
import { gradientFill } from '../charts/gradientFill';

/** The look of the cards in lists of recipes, tips and help. */
export const imageCardStyles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.solidWhite },
  pressable: { borderRadius: 10 },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  picture: { overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientFill([colors.transparent, colors.transparent, colors.blackAlpha5], 180),
  },
  badge: { position: 'absolute', top: spacing.m, start: spacing.m },
  content: { flexGrow: 1, padding: 12 },
  fullWidthContent: { width: '100%' },
  halfWidthContent: { minHeight: 48 },
  textBox: { gap: spacing.s },
  // Recipes stand beside each other, with titles of one or two lines.
  recipeTextBox: { gap: spacing.s, minHeight: 64 },
  title: { fontSize: sizes.littleMedium },
  description: { color: colors.doveGrey },
  separator: { marginHorizontal: 12 },
  bottom: { flexDirection: 'row', justifyContent: 'flex-end', paddingEnd: spacing.m, paddingBottom: 0 },
  action: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minHeight: 44 },
  actionText: { flexShrink: 1, paddingHorizontal: 0, color: colors.veniceBlu },
  arrow: { fontSize: 32, color: colors.veniceBlu },
});
