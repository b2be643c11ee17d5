/*
 * Shows one inventory as a list that can be searched, filtered and grouped, and lets the user
 * choose items for a shopping list or a change of quantities. The items are arranged by the
 * filters, then searched, then turned into rows. `chosen` holds both the selection and the mode:
 * while it is undefined a press opens an item, and with an array, even an empty one, a press
 * selects. The choice buttons pass the ids to another screen and end the mode.
 */
import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { FoodEmptyState } from '../components/FoodEmptyState';
import { arrangeItems, searchItems } from '../model/arrangeItems';
import { choicesOf, orderOf, withoutChoices } from '../model/filters';
import { MayBeOldNote } from '../shopping/components/MayBeOldNote';
import { useInventoryError } from '../useInventoryError';
import { InventoryList } from './components/InventoryList';
import { InventorySkeleton } from './components/InventorySkeleton';
import { InventorySummary } from './components/InventorySummary';
import { InventoryTools } from './components/InventoryTools';
import { inventoryRows } from './model/inventoryRows';
import { useInventory } from './useInventory';
import { useSwipeDeletion } from './useSwipeDeletion';

interface SmartInventoryProps {
  /** An appliance's MAC address, or "widget". */
  macAddress: string;
  /** Opens the drawer for adding food. */
  onAdd?: () => void;
}

type Id = SmartInventoryItem['id'];

/** The items of one inventory. It has its own scrolling, so the page around it mustn't scroll. */
export function SmartInventory({ macAddress, onAdd }: SmartInventoryProps) {
  const { items, filters, setFilters, status, reload } = useInventory(macAddress);
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<readonly Id[]>();
  const deleteItem = useSwipeDeletion(macAddress);
  const { bottom } = useSafeAreaInsets();
  useInventoryError();

  // The search field and the chips update at once; rendering the rows has lower priority.
  const [lateFilters, lateSearch] = [useDeferredValue(filters), useDeferredValue(search)];
  // Kept apart from the search so that a typed letter searches the arranged items again without
  // arranging them anew.
  const arranged = useMemo(() => arrangeItems(items, lateFilters), [items, lateFilters]);
  const shown = useMemo(() => searchItems(arranged, lateSearch), [arranged, lateSearch]);
  // Read from the late filters, as the order of `shown` is. With the current ones, headings could
  // be built for a moment over items that aren't sorted by category yet.
  const isGrouped = orderOf(lateFilters).field === 'category';
  const rows = useMemo(() => inventoryRows(shown, isGrouped), [shown, isGrouped]);

  // The default lets a long press start the selection mode with that item. The function form reads
  // the latest selection, so the callback needs no dependencies and the memoised list gets the
  // same one each time.
  const choose = useCallback(({ id }: SmartInventoryItem) => setChosen((before = []) => toggled(before, id)), []);
  const open = useCallback(
    ({ id: itemId }: SmartInventoryItem) => {
      NavigationService.navigate('SmartInventoryEditItem', { macAddress, itemId });
    },
    [macAddress],
  );

  // Undefined without `onAdd`, which leaves out the button both in the empty state and below the
  // list.
  const add = onAdd && { label: translate('GLOBALS.GENERAL.ADD_ITEMS'), onPress: onAdd, testID: 'add-food' };
  // Tests the items before filters and search, so a search without results keeps its field and
  // chips. A status fills the page just while there is nothing to show; with items present, a
  // failed reload adds a note above them instead.
  if (items.length === 0) {
    if (status) return <PageStatus status={status} onRetry={reload} skeleton={<InventorySkeleton />} />;
    return (
      <FoodEmptyState
        title={translate('REF.INVENTORY.EMPTY_TITLE')}
        description={translate('REF.INVENTORY.EMPTY_DESCRIPTION')}
        button={add}
      />
    );
  }

  const withChosen = (route: 'InventoryAddToShoppingList' | 'SmartInventoryQuantitiesEditor', label: string) => ({
    label: translate(label),
    isDisabled: !chosen?.length,
    disabledReason: translate('REF.INVENTORY.CHOOSE_FIRST'),
    // Navigation gets the ids before the selection is cleared, and the user comes back to a list
    // in its normal mode.
    onPress() {
      NavigationService.navigate(route, { macAddress, itemIds: chosen ?? [] });
      setChosen(undefined);
    },
  });
  const choiceButtons = {
    buttonPrimary: withChosen('InventoryAddToShoppingList', 'REF.INVENTORY.TO_SHOPPING_LIST'),
    buttonSecondary: withChosen('SmartInventoryQuantitiesEditor', 'REF.INVENTORY.CHANGE_QUANTITIES'),
  };
  const chooseLink = {
    label: translate(chosen ? 'GLOBALS.GENERAL.CANCEL' : 'REF.INVENTORY.CHOOSE'),
    // The empty array starts the mode with nothing chosen; undefined ends it.
    onPress: () => setChosen(chosen ? undefined : []),
  };

  // Clears both, because either the text or the filters can be what hides the rows.
  const showAll = () => {
    setSearch('');
    setFilters(withoutChoices(filters));
  };

  // The tools get the search and filters as they are now, while summary and list show the result
  // of the late ones and may lag briefly. In selection mode swipe deletion is off, and the two
  // choice buttons take the place of the one for adding food.
  return (
    <Box flex={1} gap={12} paddingBottom={16 + bottom}>
      <InventoryTools
        macAddress={macAddress}
        items={items}
        search={search}
        findsNothing={rows.length === 0}
        onSearch={setSearch}
        filters={filters}
        onFilter={setFilters}
      />
      {!!status && status !== 'loading' && <MayBeOldNote onRetry={reload} />}
      <InventorySummary items={shown} link={chooseLink} />
      <Box flex={1}>
        {rows.length > 0 ? (
          <InventoryList
            // Changed filters remount the list, so that only one screen of rows is rendered first. A search keeps the
            // rendered rows.
            key={JSON.stringify(choicesOf(lateFilters))}
            search={lateSearch}
            rows={rows}
            chosen={chosen}
            onPress={chosen ? choose : open}
            onLongPress={choose}
            onDelete={chosen ? undefined : deleteItem}
          />
        ) : (
          <FoodEmptyState
            title={translate('REF.INVENTORY.EMPTY_SEARCH_LIST_TITLE')}
            description={translate('REF.INVENTORY.EMPTY_SEARCH_LIST_DESCRIPTION')}
            button={{ label: translate('REF.INVENTORY.SHOW_ALL'), variant: 'secondary', onPress: showAll }}
          />
        )}
      </Box>
      {chosen ? <ButtonGroup {...choiceButtons} /> : add && <ButtonGroup buttonPrimary={add} />}
    </Box>
  );
}
