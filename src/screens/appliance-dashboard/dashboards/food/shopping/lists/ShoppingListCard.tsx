/*
 * Draws one shopping list as a pressable row with its name, a line about its state and a one-line
 * preview of its food. The value of isSelected decides between two forms: undefined makes the row
 * a button with a menu button beside it, while a boolean makes it a checkbox without that menu.
 * Entries may be missing at first, which the state line and the preview each handle.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import { FoodPicture } from '../../components/FoodPicture';
import { shownName } from '../../model/shownName';
import { isInCart } from '../model/cart';

interface ShoppingListCardProps {
  list: ShoppingListRecord;
  /** Undefined until they are loaded. */
  entries?: readonly ShoppingListItem[];
  /** If set, the card is a checkbox. */
  isSelected?: boolean;
  onPress: () => void;
  onLongPress: () => void;
  /**
   * Can only be called while isSelected is undefined, as the checkbox form has no menu button.
   */
  onMore: () => void;
}

/**
 * The order of the checks matters. A completed list gets its text even before its entries are
 * loaded, and '--' for missing entries stays distinct from the text for a loaded but empty list.
 * With five entries, two of them in the cart, taken is 2 and all is 5.
 */
function stateOf({ completed }: ShoppingListRecord, entries?: readonly ShoppingListItem[]) {
  if (completed) return translate('REF.SHOPPING_LIST.COMPLETED');
  if (!entries) return '--';
  if (entries.length === 0) return translate('REF.SHOPPING_LIST.NOTHING_ON_IT');
  return translate('REF.SHOPPING_LIST.IN_CART', { taken: entries.filter(isInCart).length, all: entries.length });
}

/**
 * Compares with undefined because false has a meaning of its own: the list can be selected but
 * isn't, and gets the blank checkbox.
 */
function iconOf({ list, isSelected }: ShoppingListCardProps) {
  if (isSelected === undefined) return list.completed ? 'icon.common.check' : 'icon.cool.cart';
  return isSelected ? 'icon.common.icon-checkbox-filled' : 'icon.common.icon-checkbox-blank';
}

export function ShoppingListCard(props: ShoppingListCardProps) {
  const { list, entries, isSelected } = props;
  // An open list previews only what isn't in the cart yet, a completed one all its entries. With
  // milk in the cart and bread not, the open list names bread and the completed one both. Missing
  // entries give an empty array, which hides the preview.
  const ahead = entries?.filter((entry) => list.completed || !isInCart(entry)) ?? [];
  return (
    <View style={styles.card} testID="shopping-list">
      <CustomPressable
        accessibilityRole={isSelected === undefined ? 'button' : 'checkbox'}
        accessibilityState={{ checked: isSelected }}
        onPress={props.onPress}
        onLongPress={props.onLongPress}
        style={styles.body}
        pressableStyle={styles.pressed}
      >
        <FoodPicture>
          <IconMonochrome name={iconOf(props)} color={colors.veniceBlu} />
        </FoodPicture>
        <View style={styles.texts}>
          <Typography variant="body_md_bold" color={list.completed ? colors.doveGrey : undefined} numberOfLines={1}>
            {list.name}
          </Typography>
          <Typography variant="body_sm_regular">{stateOf(list, entries)}</Typography>
          {ahead.length > 0 && (
            <Typography variant="body_xs_regular" color={colors.doveGrey} numberOfLines={1}>
              {ahead.map(({ name }) => shownName(name)).join(', ')}
            </Typography>
          )}
        </View>
      </CustomPressable>
      {isSelected === undefined && (
        <IconButton
          iconMonochromeName="icon.cross.more"
          accessibilityLabel={translate('REF.SHOPPING_LIST.ACTIONS_OF', { name: list.name })}
          onPress={props.onMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: 4,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  pressed: { borderRadius: 16, backgroundColor: colors.lightGrayAlpha2 },
  texts: { flex: 1, minWidth: 0 },
});
