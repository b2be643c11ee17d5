import { StyleSheet } from 'react-native';
import { colors, families, sizes, spacing } from '@/_shared/design-system/model/legacyTheme';

/** The look of a drawer that holds a switch row. */
export const switchDrawerStyles = StyleSheet.create({
  content: { paddingTop: spacing.l - spacing.s, paddingHorizontal: spacing.l, paddingBottom: spacing.l },
  headerTitle: { textTransform: 'none' },
  description: {
    fontFamily: families.regular,
    fontSize: sizes.smallish,
    lineHeight: sizes.smallish * 1.43,
    color: colors.mineShaft,
  },
  switchSubtitle: { textTransform: 'uppercase' },
});
