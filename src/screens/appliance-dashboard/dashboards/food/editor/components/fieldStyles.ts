/*
 * Holds the layout of a form row, where `texts` fills the width beside `end`, and `focused` must
 * come after `field` to override its line colour.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

export const FIELD_HEIGHT = 60;

export const fieldStyles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.alto,
  },
  focused: { borderBottomColor: colors.solidBlack },
  texts: { flex: 1, minWidth: 0, alignSelf: 'stretch', justifyContent: 'center' },
  end: { width: 40, alignItems: 'center' },
});
