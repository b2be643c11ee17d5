/*
 * Shows one search result as a row that is a button as a whole. The note that the food is on the
 * list only informs, and the row stays pressable.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { foodName } from '../model/foodName';
import type { SearchResult } from '../model/searchFoods';

interface ShoppingListAddRowProps {
  /**
   * A result without a name stands for the typed text itself.
   */
  item: SearchResult;
  /** The typed text. */
  tempShoppingListName: string;
  isOnList: boolean;
  onPress: () => void;
}

export function ShoppingListAddRow({ item, tempShoppingListName, isOnList, onPress }: ShoppingListAddRowProps) {
  // Undefined for a result without a name, and the row then shows the typed text. An exact match
  // is bold: typing "Milk" highlights a food shown as "Milk", but typing "milk" does not.
  const known = item.name && foodName(item.name);
  return (
    <CustomPressable onPress={onPress} style={styles.row} pressableStyle={styles.pressed}>
      <IconMonochrome name="icon.commmon.plus" color={colors.veniceBlu} />
      <Typography
        variant={known === tempShoppingListName ? 'body_md_bold' : 'body_md_regular'}
        numberOfLines={1}
        style={styles.name}
      >
        {known ?? tempShoppingListName}
      </Typography>
      {isOnList && (
        <Typography variant="body_xs_regular" color={colors.doveGrey}>
          {translate('REF.SHOPPING_LIST.ON_THE_LIST')}
        </Typography>
      )}
    </CustomPressable>
  );
}

/**
 * `flex: 1` on the name keeps the note at the right edge and shortens a long name instead.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 56,
    paddingHorizontal: 22,
    backgroundColor: colors.solidWhite,
  },
  pressed: { backgroundColor: colors.lightGrayAlpha2 },
  name: { flex: 1 },
});
