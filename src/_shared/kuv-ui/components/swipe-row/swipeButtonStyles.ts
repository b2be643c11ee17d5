/*
 * Holds the styles that both faces behind a swipeable row share; they differ only in the edge to
 * which their column is aligned.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/**
 * The full height of the column lets its content be centred vertically.
 */
export const swipeButtonStyles = StyleSheet.create({
  box: { flex: 1, backgroundColor: colors.mineShaft },
  // The buttons lie under the edges that the row uncovers.
  first: { alignItems: 'flex-end' },
  second: { alignItems: 'flex-start' },
  column: { alignItems: 'center', justifyContent: 'center', height: '100%', paddingHorizontal: 32 },
  content: { alignItems: 'center', justifyContent: 'space-between', minHeight: 50 },
  icon: { fontSize: 30, color: colors.solidWhite },
});
