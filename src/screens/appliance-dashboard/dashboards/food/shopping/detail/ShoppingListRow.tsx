/*
 * Renders one entry of a shopping list as a checkbox beside a pressable text with notes and a
 * category icon. Ticking, opening and deleting are reported to the parent with the entry itself,
 * and the row holds no state of its own. The parent can therefore pass the same three handlers to
 * each row, which is what lets memo skip the rows whose entry hasn't changed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CheckboxButton } from '@/_shared/kuv-ui/components/selection/CheckboxButton';
import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { DeletableRow } from '../../components/DeletableRow';
import { foodCategoryIcon } from '../../components/getCategoryFoodList';
import { shownName } from '../../model/shownName';
import type { ListedEntry } from '../model/entryFilters';
import { entryText } from '../model/entryText';

/**
 * The entry and its category come from ListedEntry. Memo compares the props by identity, so a
 * changed entry has to arrive as a new object to be drawn again.
 */
interface ShoppingListRowProps extends ListedEntry {
  /** True for a completed list. */
  isDisabled: boolean;
  /** Highlights the row, so that ticking the wrong one is noticed. */
  wasTouchedLast: boolean;
  onTick: (entry: ShoppingListItem) => void;
  /**
   * Not reachable on a completed list, where the text is disabled.
   */
  onOpen: (entry: ShoppingListItem) => void;
  /**
   * Not reachable on a completed list, which has no delete wrapper.
   */
  onDelete: (entry: ShoppingListItem) => void;
}

/** An entry with a large checkbox. Its handlers have to be stable, as a tick would otherwise render the whole list. */
export const ShoppingListRow = memo(function ShoppingListRow(props: ShoppingListRowProps) {
  const { entry, category, isDisabled, wasTouchedLast } = props;
  // Fading has two causes, but only a ticked entry is struck through. On a completed list, an
  // entry that was never bought is thus grey without a line, and remains distinguishable from a
  // bought one.
  const isFaded = isDisabled || entry.inCart;
  // The touched style comes after the row style, because the later background replaces the white
  // one.
  const row = (
    <View style={[styles.row, wasTouchedLast && styles.touched]} testID="shopping-entry">
      <CheckboxButton
        accessibilityLabel={shownName(entry.name)}
        selected={entry.inCart}
        action={() => props.onTick(entry)}
        style={styles.box}
        iconStyle={{ color: isDisabled ? colors.silverChalice : colors.veniceBlu }}
      />
      <CustomPressable
        isDisabled={isDisabled}
        onPress={() => props.onOpen(entry)}
        style={styles.name}
        pressableStyle={styles.pressed}
      >
        <View style={styles.texts}>
          <Typography
            variant={isFaded ? 'body_md_regular' : 'body_md_bold'}
            color={isFaded ? colors.doveGrey : undefined}
            numberOfLines={2}
            style={entry.inCart && styles.struck}
          >
            {entryText(entry)}
          </Typography>
          {!!entry.notes && (
            <Typography variant="body_xs_regular" numberOfLines={1}>
              {entry.notes}
            </Typography>
          )}
        </View>
        <IconMonochrome name={foodCategoryIcon(category)} color={isFaded ? colors.silverChalice : colors.veniceBlu} />
      </CustomPressable>
    </View>
  );
  // The wrapper is left out for a completed list, so that its entries can't be removed.
  return isDisabled ? row : <DeletableRow onDelete={() => props.onDelete(entry)}>{row}</DeletableRow>;
});

/**
 * The box stretches to the row's height, which makes the tick area 68 wide and at least 60 high,
 * well beyond the icon. The name takes up the remaining width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 60, backgroundColor: colors.solidWhite },
  touched: { backgroundColor: colors.jaggedIce },
  box: { width: 68, alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingEnd: 20 },
  pressed: { backgroundColor: colors.lightGrayAlpha2 },
  texts: { flex: 1, minWidth: 0 },
  struck: { textDecorationLine: 'line-through' },
});
