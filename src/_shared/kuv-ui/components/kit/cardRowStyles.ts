import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** A white card whose first row can be pressed. */
export const cardRowStyles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.solidWhite },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
  },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  content: { paddingTop: 4, paddingHorizontal: 12, paddingBottom: 16 },
});
