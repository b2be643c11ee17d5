/*
 * Shows the shopping lists as searchable cards and lets a person open, rename, complete, repeat or
 * delete them, or add a new one. The lists come from `useShoppingLists` and their entries from the
 * store, while the search text, selection, drawer and name dialog are local state. A press opens a
 * list, or toggles it once a long press or the drawer has begun a selection. The drawer and the
 * selection bar both hand their actions to `act`, which goes through `ask` before `submit` runs
 * the operation. Cart checks only see entries that have been read, so these are requested early.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChange } from '@/_shared/blocks/change/useChange';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';
import { FoodEmptyState } from '../../components/FoodEmptyState';
import { WIDGET } from '../../model/inventoryKey';
import type { ListOrigin } from '../../model/routes';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { useInventoryError } from '../../useInventoryError';
import { ListSkeleton } from '../components/ListSkeleton';
import { MayBeOldNote } from '../components/MayBeOldNote';
import { completeOrRepeatLists, deleteLists } from '../listOperations';
import { isInCart } from '../model/cart';
import { turnOf, type ListAction } from '../model/ListAction';
import { readEntries } from '../readEntries';
import { useKitchen } from '../useKitchen';
import { useListQuestion } from '../useListQuestion';
import { useShoppingLists } from '../useShoppingLists';
import { ListActionDrawer } from './ListActionDrawer';
import { ListNameDialog } from './ListNameDialog';
import { SelectionBar } from './SelectionBar';
import { ShoppingListCard } from './ShoppingListCard';

const { selectors } = shoppingListsSlice;

type Id = ShoppingListRecord['id'];

/** Where lists are shown: in the smart storage's tab, on the home's widget, or on a refrigerator's own page. */
const origins = {
  tab: {},
  widget: { widgetId: WIDGET },
  refrigerator: { isOfRefrigerator: true },
} satisfies Record<string, ListOrigin>;

/** An inventory's shopping lists, open ones first. It has its own scrolling, so the page around it mustn't scroll. */
export function ShoppingListsOverview({ macAddress, view }: { macAddress: string; view: keyof typeof origins }) {
  const dispatch = useAppDispatch();
  const { lists, status, reload } = useShoppingLists(macAddress, view === 'refrigerator');
  const entries = useAppSelector(selectors.getShoppingListEntries);
  const [search, setSearch] = useState('');
  const [selectedIds, setSelectedIds] = useState<readonly Id[]>([]);
  // `isOpen` is kept apart from `list`, so a closing drawer still has its name and actions to
  // show.
  const [drawer, setDrawer] = useState<{ list: ShoppingListRecord; isOpen: boolean }>();
  // Undefined means no dialog, `{}` asks for a new list's name, and a `list` is the one to rename.
  const [naming, setNaming] = useState<{ list?: ShoppingListRecord }>();
  const { ask, dialog } = useListQuestion(macAddress);
  const { submit, isSaving } = useChange();
  const { bottom } = useSafeAreaInsets();
  useKitchen(macAddress);
  useInventoryError();

  const read = ({ id: shoppingList }: ShoppingListRecord) =>
    dispatch(readEntries({ macAddress, shoppingList, noLoading: true }));
  // The lists are reloaded after every change and when one is opened, but the entries only if there are other lists.
  // Those of completed lists, which grow ever more, are read when there is something to be done with the list.
  const openLists = lists.filter(({ completed }) => !completed);
  // Sees the newest lists without making them dependencies. `filter` gives a new array on each
  // render, so an effect depending on it would request the entries again each time.
  const readOpenLists = useEffectEvent(() => openLists.forEach(read));
  // A string is compared by value: the lists 3 and 8 give "3,8" on every render, so the effect
  // only notices other ids or another order. With no open list it's empty and nothing is read.
  const openIds = openLists.map(({ id }) => id).join();
  useEffect(() => {
    // `status` is a dependency too, so the end of loading starts the reading even if the ids have
    // stayed the same.
    if (openIds && status !== 'loading') readOpenLists();
  }, [openIds, status]);

  // Ids whose lists are gone drop out here, so the selection ends by itself when none of its lists
  // is left.
  const selected = selectedIds.flatMap((id) => lists.filter((list) => list.id === id));
  const isSelecting = selected.length > 0;
  // The effect passes over completed lists, so theirs are read on selection or when the drawer
  // opens. Entries already in the store aren't requested again.
  const readUnread = (list: ShoppingListRecord) => {
    if (!entries[list.id]) read(list);
  };
  const select = (list: ShoppingListRecord) => {
    readUnread(list);
    setSelectedIds(toggled(selectedIds, list.id));
  };
  // Entries that haven't been read yet count as an empty cart.
  const isCartEmpty = ({ id }: ShoppingListRecord) => !entries[id]?.some(isInCart);
  // The one action that fits all selected lists: COMPLETE if each is open with something in its
  // cart, REPEAT if each is completed. One open and one completed list give undefined. Without a
  // selection `every` gives COMPLETE, but then the bar isn't shown.
  const turn = (['COMPLETE', 'REPEAT'] as const).find((action) =>
    selected.every((list) => turnOf(list) === action && (list.completed || !isCartEmpty(list))),
  );

  // Does nothing while another change is being saved. The selection is cleared in the callback, so
  // it stays until `ask` goes ahead.
  function act(action: ListAction, chosen: readonly ShoppingListRecord[]) {
    if (isSaving) return;
    ask(action, chosen, () => {
      // Completing and repeating share an operation that is given the lists but not the action.
      const operation = action === 'DELETE' ? deleteLists : completeOrRepeatLists;
      setSelectedIds([]);
      submit(operation(chosen.map((list) => ({ macAddress, list }))));
    });
  }
  const open = (editItem: ShoppingListRecord) =>
    NavigationService.navigate('ShoppingListDetail', { editItem, ...origins[view] });
  // Only lowers the flag. Without a drawer it stays undefined, as `onSaved` also calls this for a
  // new list.
  const closeDrawer = () => setDrawer(drawer && { ...drawer, isOpen: false });

  // While a name is being typed the page status mustn't take over, as it would remove the dialog.
  if (lists.length === 0 && status && !naming)
    return <PageStatus status={status} onRetry={reload} skeleton={<ListSkeleton />} />;

  const create = { label: translate('REF.SHOPPING_LIST.NEW_LIST'), onPress: () => setNaming({}), testID: 'new-list' };
  // `filter` makes a new array, so sorting leaves the hook's `lists` as they are. Open lists count
  // as 0, also if `completed` is absent, and completed ones as 1. Equal ones keep their order.
  const shown = lists
    .filter(({ name }) => matchesSearch(name, search))
    .sort((one, other) => Number(!!one.completed) - Number(!!other.completed));
  // Has one of two places below: inside the drawer when a list is renamed, beside it for a new
  // one.
  const nameDialog = naming && (
    <ListNameDialog
      macAddress={macAddress}
      list={naming.list}
      lists={lists}
      onClose={() => setNaming(undefined)}
      onSaved={() => {
        setNaming(undefined);
        // A remaining search for "party" would hide a list just saved as "Groceries".
        setSearch('');
        closeDrawer();
      }}
    />
  );

  return (
    <Box flex={1} gap={12} paddingBottom={16 + bottom}>
      {lists.length === 0 ? (
        <FoodEmptyState
          title={translate('REF.SHOPPING_LIST.EMPTY_LIST_TITLE')}
          description={translate('REF.SHOPPING_LIST.EMPTY_LIST_DESCRIPTION')}
          button={create}
        />
      ) : (
        <>
          {isSelecting ? (
            <SelectionBar
              count={selected.length}
              turn={turn}
              onAction={(action) => act(action, selected)}
              onLeave={() => setSelectedIds([])}
            />
          ) : (
            <SearchBar
              value={search}
              onChange={setSearch}
              placeholder={translate('REF.SHOPPING_LIST.SEARCH_LIST')}
              findsNothing={shown.length === 0}
            />
          )}
          {!!status && status !== 'loading' && <MayBeOldNote onRetry={reload} />}
          <FlatList
            data={shown}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.cards}
            ListEmptyComponent={
              <FoodEmptyState
                illustrationName="EMPTY_SEARCH"
                title={translate('REF.INVENTORY.EMPTY_SEARCH_LIST_TITLE')}
                description={translate('REF.SHOPPING_LIST.EMPTY_SEARCH_LIST_DESCRIPTION')}
              />
            }
            renderItem={({ item: list }) => (
              <ShoppingListCard
                list={list}
                entries={entries[list.id]}
                isSelected={isSelecting ? selectedIds.includes(list.id) : undefined}
                onPress={() => (isSelecting ? select(list) : open(list))}
                onLongPress={() => select(list)}
                onMore={() => {
                  readUnread(list);
                  setDrawer({ list, isOpen: true });
                }}
              />
            )}
          />
          {!isSelecting && <ButtonGroup buttonPrimary={{ ...create, isLoading: isSaving }} />}
        </>
      )}
      {drawer && (
        <ListActionDrawer
          isVisible={drawer.isOpen}
          name={drawer.list.name}
          repeatItem={!!drawer.list.completed}
          isCartEmpty={isCartEmpty(drawer.list)}
          onPressAction={(action) => (action === 'EDIT' ? setNaming(drawer) : act(action, [drawer.list]))}
          onSelect={() => select(drawer.list)}
          closeAction={closeDrawer}
        >
          {naming?.list && nameDialog}
        </ListActionDrawer>
      )}
      {!naming?.list && nameDialog}
      {dialog}
    </Box>
  );
}

/**
 * `flexGrow` lets the content fill the list's height even if it's only the empty state.
 */
const styles = StyleSheet.create({ cards: { flexGrow: 1, gap: 8 } });
