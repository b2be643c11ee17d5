/*
 * Draws category headings and items as rows of one virtualised list. Rows share one height, so the
 * list can work out positions without measuring them. A new `search` sends it to the top, while
 * changed rows or a changed selection leave the position alone. Being memoised, it relies on its
 * parent for stable rows and handlers.
 */
import { memo, useCallback, useEffect, useRef, type ComponentProps } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { FoodPicture } from '../../components/FoodPicture';
import { getCategoryFoodList } from '../../components/getCategoryFoodList';
import { InventoryItem } from '../../components/InventoryItem';
import { useRowHeight } from '../../components/SmartInventoryItemRow';
import { shownName } from '../../model/shownName';
import type { InventoryRow } from '../model/inventoryRows';
import { StorageOffers } from './StorageOffers';

interface InventoryListProps extends Pick<
  ComponentProps<typeof InventoryItem>,
  'onPress' | 'onLongPress' | 'onDelete'
> {
  /**
   * Headings and items are mixed, and a `heading` field tells them apart. No `keyExtractor` is
   * given, so FlatList goes by each row's own `key`.
   */
  rows: readonly InventoryRow[];
  /** When it changes, the list scrolls to the top. */
  search: string;
  /** Set in selection mode. */
  chosen?: readonly SmartInventoryItem['id'][];
}

/**
 * Takes its height from the same hook as the list's layout. A heading of any other height would
 * shift the rows below it from their computed places.
 */
const CategoryHeading = ({ heading, count }: { heading: string; count: number }) => (
  <View style={[styles.heading, { height: useRowHeight() }]}>
    <FoodPicture>{getCategoryFoodList(heading, colors.veniceBlu, 32)}</FoodPicture>
    <Typography variant="title_xs" headingLevel={3} numberOfLines={1} style={styles.grows}>
      {shownName(heading)}
    </Typography>
    <Typography variant="body_xs_regular">{translate('REF.INVENTORY.ITEM_COUNT', { count })}</Typography>
  </View>
);

/** A virtualised list: it renders the visible rows and one screen above and below, in small batches. */
export const InventoryList = memo(function InventoryList({ rows, search, chosen, ...handlers }: InventoryListProps) {
  const list = useRef<FlatList<InventoryRow>>(null);
  const length = useRowHeight();
  // With a height of 64, for example, row 10 is placed at 640. This holds just as long as headings
  // and items really have that height.
  const layoutOf = useCallback((_: unknown, index: number) => ({ index, length, offset: index * length }), [length]);
  // Without animation, so the first results are in view at once.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [search]);
  // `extraData` tells FlatList that the rows also depend on the selection, which isn't part of
  // `data`. `isChecked` is undefined outside selection mode and true or false within it.
  return (
    <FlatList
      ref={list}
      testID="inventory-list"
      data={rows}
      extraData={chosen}
      getItemLayout={layoutOf}
      initialNumToRender={8}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={16}
      windowSize={3}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      style={styles.list}
      ListFooterComponent={StorageOffers}
      renderItem={({ item: row }) =>
        'heading' in row ? (
          <CategoryHeading heading={row.heading} count={row.count} />
        ) : (
          <InventoryItem
            {...handlers}
            item={row.listed.item}
            place={row.listed.place.name}
            category={row.listed.category}
            categoriesLength={row.groupSize}
            isChecked={chosen?.includes(row.listed.item.id)}
          />
        )
      }
    />
  );
});

/**
 * `flexGrow: 0` keeps a short list as high as its content, so its white ground doesn't fill the
 * page.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, borderRadius: 16, backgroundColor: colors.solidWhite },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.extraLight,
  },
  grows: { flex: 1 },
});
