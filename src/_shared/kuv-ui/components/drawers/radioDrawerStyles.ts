import { StyleSheet } from 'react-native';
import { colors, families, sizes, spacing } from '@/_shared/design-system/model/legacyTheme';

/** The look of a drawer that holds radio options and a button under them. */
export const radioDrawerStyles = StyleSheet.create({
  title: { fontFamily: families.bold, fontSize: sizes.littleMedium, textTransform: 'uppercase' },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: spacing.xxl,
    borderBottomWidth: 1,
    borderBottomColor: colors.disabled,
  },
  radioRow: { flexDirection: 'row' },
  confirmButton: { width: '100%', marginTop: 10, backgroundColor: colors.mineShaft },
});
