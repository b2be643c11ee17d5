/*
 * Draws scanned items as rows, or an empty state with a button for more scanning. Names of places
 * and categories are looked up in the store, while the items and the effect of the buttons come
 * from the caller. It keeps no state, so a dropped row disappears when the caller passes a shorter
 * list.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { FoodEmptyState } from '../../components/FoodEmptyState';
import { InventoryItem } from '../../components/InventoryItem';
import { placeOf } from '../../model/places';
import { shownName } from '../../model/shownName';
import { getPlaces } from '../../state/inventoryView';
import { smartInventorySlice } from '../../state/smartInventorySlice';

interface GatheredItemsProps {
  items: readonly SmartInventoryItem[];
  /**
   * Optional: the removal page leaves it out and passes only `onDrop`.
   */
  onPress?: (item: SmartInventoryItem) => void;
  onDrop: (item: SmartInventoryItem) => void;
  onScanMore: () => void;
}

/** The scanned products, each with a button that removes it from the list. */
export function GatheredItems({ items, onPress, onDrop, onScanMore }: GatheredItemsProps) {
  // Both selectors run before the early return below, because hooks must be called in the same
  // order in every render.
  const places = useAppSelector(getPlaces);
  const categories = useAppSelector(smartInventorySlice.selectors.getSmartInventoryCategories);
  if (items.length === 0) {
    return (
      <FoodEmptyState
        title={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.EMPTY_TITLE')}
        description={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.EMPTY_DESCRIPTION')}
        button={{ label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.MORE'), onPress: onScanMore }}
      />
    );
  }
  // The item's id is the row's key, so ids must be unique within the list. Category ids are
  // compared as strings, so that 3 and '3' match; an item without a matching category gets
  // `undefined` as its category name.
  return (
    <View style={styles.list}>
      {items.map((item) => (
        <View key={item.id} style={styles.row}>
          <View style={styles.item}>
            <InventoryItem
              item={item}
              place={placeOf(item, places).name}
              category={categories.find(({ id }) => String(id) === String(item.idMacrocategoryCategory))?.name}
              onPress={onPress}
            />
          </View>
          <IconButton
            iconMonochromeName="icon.common.close"
            accessibilityLabel={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.DROP', { name: shownName(item.name) })}
            onPress={() => onDrop(item)}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The negative end margin of `item` lets it reach 12 units into the space of the close button
 * beside it.
 */
const styles = StyleSheet.create({
  list: { borderRadius: 16, overflow: 'hidden', backgroundColor: colors.solidWhite },
  // Moves the last row's divider outside the list, where it's clipped.
  row: { flexDirection: 'row', alignItems: 'center', top: 1 },
  item: { flex: 1, marginEnd: -12 },
});
