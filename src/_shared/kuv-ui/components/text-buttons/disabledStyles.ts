import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** The look that all older buttons share while they're disabled. */
export const disabledStyles = StyleSheet.create({
  box: { backgroundColor: colors.wildSand, borderWidth: 1, borderStyle: 'solid', borderColor: colors.alto },
  content: { color: colors.doveGrey },
});
