import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/**
 * For a `FlatlistWithShadowedHeader` in a `PageFrame`: the shadow spans the full width, and the rows form one white
 * group.
 */
export const listStyles = StyleSheet.create({
  header: { gap: 12, marginHorizontal: -16, paddingHorizontal: 16, paddingBottom: 12, backgroundColor: colors.pampas },
  rows: { borderRadius: 16, overflow: 'hidden' },
  empty: { flexGrow: 1 },
});
