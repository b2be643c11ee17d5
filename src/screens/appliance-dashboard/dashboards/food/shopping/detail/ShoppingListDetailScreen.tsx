/*
 * Shows one shopping list in two modes: its entries with ticks and filters, or the search for food
 * to add. Entries and kitchen come from `useShoppingList`; each render adds category and place to
 * the entries and arranges them by the filters. Ticks go through `flip`, whereas adding and
 * deleting are wrapped in `telling` with the toast for their success. The main button leads to the
 * cart screen or asks before it completes or repeats the list.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { sendChange } from '@/app/frame/sendChange';
import { demoSlice } from '@/appliances/state/demoSlice';
import { foodCategoryKey } from '@/services/model/records/foodCategories';
import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { getCategoryNames } from '../../state/inventoryView';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { FlatlistWithShadowedHeader } from '../components/FlatlistWithShadowedHeader';
import { ListSkeleton } from '../components/ListSkeleton';
import { listStyles } from '../components/listStyles';
import { MayBeOldNote } from '../components/MayBeOldNote';
import { addToList, completeList, repeatList, telling } from '../listOperations';
import { isInCart } from '../model/cart';
import { arrangeEntries, countFilters, NO_ENTRY_FILTERS } from '../model/entryFilters';
import { placeFor } from '../model/groceries';
import { turnOf } from '../model/ListAction';
import { findFood, newEntry, type SearchResult } from '../model/searchFoods';
import { toastType } from '../model/toastType';
import { useLastActionToast } from '../useLastActionToast';
import { useListQuestion } from '../useListQuestion';
import { useShoppingList } from '../useShoppingList';
import { FoodSearchResults } from './FoodSearchResults';
import { SearchRow } from './SearchRow';
import { ShoppingListEmptyState } from './ShoppingListEmptyState';
import { ShoppingListFilterDrawer } from './ShoppingListFilterDrawer';
import { ShoppingListRow } from './ShoppingListRow';

const { deleteFoodItemToShoppingList, storeLastActions } = shoppingListsSlice.actions;
const { navigate } = NavigationService;

/**
 * The mode is a route param and not state, so a caller can open the list directly in its search.
 */
const setSearching = (search: boolean) => NavigationService.setParams<'ShoppingListDetail'>({ search });

/** One shopping list, to be written at home and ticked off in the shop. */
export function ShoppingListDetailScreen() {
  const { editItem, search: isSearching = false, ...origin } = useKuvRoute<'ShoppingListDetail'>().params;
  const { at, entries, kitchen, status, reload, flip, hasWaitingTicks } = useShoppingList(editItem, origin);
  const { macAddress, list } = at;
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const categoryNames = useAppSelector(getCategoryNames);
  const { places, catalogue } = kitchen;
  const [text, setText] = useState('');
  /** Then the focus goes back to where it was before the search. */
  const [hasSearched, setHasSearched] = useState(false);
  const [filters, setFilters] = useState(NO_ENTRY_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);
  // The id of the entry ticked or unticked last; only its row gets `wasTouchedLast`.
  const [touchedLast, setTouchedLast] = useState<ShoppingListItem['id']>();
  const { ask, dialog } = useListQuestion(macAddress);
  const { submit, isSaving } = useChange();
  const { top } = useSafeAreaInsets();
  useLastActionToast();

  const ofList = { macAddress, shoppingList: list.id };
  // Counts over all entries and not the filtered ones, so "2 of 5" stays the same whatever the
  // filters hide.
  const taken = entries.filter(isInCart).length;
  // The names are keyed by strings, hence the conversion of the id. An entry with an unknown or no
  // category falls under `OTHER`.
  const listed = entries.map((entry) => ({
    entry,
    category: categoryNames.get(String(entry.categoryId)) ?? foodCategoryKey('OTHER'),
    place: placeFor(entry, kitchen),
  }));
  // A completed list ignores the filters, because the row with the filter button is hidden then
  // and nobody could reset them there.
  const shown = list.completed ? listed : arrangeEntries(listed, filters);

  // The one way out of the search, shared by the arrow, the field's escape and the step back.
  function leaveSearch() {
    setText('');
    setHasSearched(true);
    setSearching(false);
  }
  useStepBack(isSearching, leaveSearch);

  async function add(result: SearchResult) {
    // Empties the field before the request, so the next food can be typed meanwhile; `text` still
    // holds the old value in this call. If adding "milk" fails, "milk" returns to the field,
    // unless something like "eg" has been typed since, which then stays. After a success the
    // filters are dropped but the sorting is kept, as it hides nothing.
    setText('');
    const isAdded = await dispatch(telling(toastType.ITEM_ADDED, addToList(at, newEntry(result, text))));
    // A filter could hide the new entry.
    if (isAdded) setFilters(({ sort }) => ({ ...NO_ENTRY_FILTERS, sort }));
    else setText((typedSince) => typedSince || text);
  }

  function addTyped() {
    // Blank text adds nothing. A food found in the catalogue is added as such; otherwise the empty
    // result leaves `newEntry` only the typed text to go by.
    if (text.trim()) void add(findFood(catalogue, { name: text }) ?? {});
  }

  function tick(entry: ShoppingListItem) {
    // A completed list can't be ticked, so only a message is stored and the entry stays as it is.
    if (list.completed) return void dispatch(storeLastActions(toastType.TRY_CHECK_ITEM_COMPLETED));
    setTouchedLast(entry.id);
    // `inCart` is still the state before the flip, so an entry that is in the cart gets the
    // message about being restored.
    dispatch(storeLastActions(entry.inCart ? toastType.ITEM_RESTORED : toastType.ITEM_CHECKED));
    flip(entry);
  }

  // Lists of a refrigerator have their own editor, which gets the ids of list and entry; the other
  // editor gets the whole list.
  function open({ id = '' }: ShoppingListItem) {
    const subtitle = translate('REF.SHOPPING_LIST.SAVED');
    if (origin.isOfRefrigerator) navigate('FoodItemEditor', { slItem: { listId: list.id, id }, subtitle });
    else navigate('SmartInventoryEditItem', { macAddress, itemId: id, editItem: list });
  }

  function remove({ id: shoppingListItem = '' }: ShoppingListItem) {
    const removal = sendChange(deleteFoodItemToShoppingList({ ...ofList, shoppingListItem }));
    void dispatch(telling(toastType.ITEM_DELETED, removal));
  }

  // The rows get callbacks that stay the same across renders, while this ref leads them to the
  // handlers of the latest one. Calling a handler captured at the first render would work with an
  // outdated `list`.
  const latest = useRef({ tick, open, remove });
  // Has no dependency array, so it runs after every render. `void` keeps the assigned object from
  // being returned, as an effect may return nothing but a cleanup function.
  useEffect(() => void (latest.current = { tick, open, remove }));
  const onTick = useCallback((entry: ShoppingListItem) => latest.current.tick(entry), []);
  const onOpen = useCallback((entry: ShoppingListItem) => latest.current.open(entry), []);
  const onDelete = useCallback((entry: ShoppingListItem) => latest.current.remove(entry), []);

  // With 3 of 5 entries ticked, the cart screen opens so that they can be put away. With none
  // ticked, in demo mode or for a completed list, a question comes first, and only its
  // confirmation submits the change.
  function completeOrRepeat() {
    if (!list.completed && taken > 0 && !isDemoMode)
      navigate('ShoppingInTheCart', { itemId: String(list.id), widgetId: origin.widgetId });
    else ask(turnOf(list), [list], () => submit(list.completed ? repeatList(at) : completeList(at)));
  }

  // Used in both modes but at different places in the tree, so the field is mounted anew at each
  // switch. That is why `autoFocus` also covers the time after a search.
  const searchRow = (
    <SearchRow
      isSearching={isSearching}
      value={text}
      onChange={setText}
      autoFocus={isSearching || hasSearched}
      onOpen={() => setSearching(true)}
      onSubmit={addTyped}
      onLeave={leaveSearch}
      counter={countFilters(filters)}
      onFilter={() => setIsFiltering(true)}
    />
  );

  // This frame has no title, so the box adds the top inset itself: an inset of 47 gives a padding
  // of 55.
  if (isSearching) {
    return (
      <PageFrame isScrollable={false}>
        <Box flex={1} gap={12} paddingTop={top + 8}>
          {searchRow}
          <FoodSearchResults catalogue={catalogue} text={text} entries={entries} onAdd={add} />
        </Box>
      </PageFrame>
    );
  }

  const turn = {
    label: translate(`REF.SHOPPING_LIST.${turnOf(list)}_ITEM_DRAWER`),
    isLoading: isSaving,
    onPress: completeOrRepeat,
    testID: 'complete-or-repeat',
  };
  // The status takes over the page only while there are no entries. Once there are some, a failed
  // reload leaves them visible with a note above. An empty list gets the main button only if it is
  // completed, as it can then be repeated.
  return (
    <PageFrame
      isScrollable={false}
      status={entries.length === 0 ? status : undefined}
      skeleton={<ListSkeleton />}
      onRetry={reload}
      buttons={entries.length > 0 || list.completed ? { buttonPrimary: turn } : undefined}
    >
      <Box flex={1}>
        <FlatlistWithShadowedHeader
          headerStyle={listStyles.header}
          header={
            <>
              {!list.completed && searchRow}
              {!!status && status !== 'loading' && <MayBeOldNote onRetry={reload} />}
              {entries.length > 0 && (
                <Typography variant="body_sm_bold">
                  {list.completed
                    ? translate('REF.SHOPPING_LIST.TOAST.REPEAT_SL')
                    : translate('REF.SHOPPING_LIST.IN_CART', { taken, all: entries.length })}
                  {hasWaitingTicks && ` · ${translate('REF.SHOPPING_LIST.TICKS_WAIT')}`}
                </Typography>
              )}
            </>
          }
          data={shown}
          keyExtractor={({ entry }) => String(entry.id)}
          contentContainerStyle={shown.length > 0 ? listStyles.rows : listStyles.empty}
          ListEmptyComponent={
            <ShoppingListEmptyState
              isFiltered={entries.length > 0}
              onAdd={() => (list.completed ? dispatch(storeLastActions(toastType.REPEAT_SL)) : setSearching(true))}
              onShowAll={() => setFilters(NO_ENTRY_FILTERS)}
            />
          }
          renderItem={({ item }) => (
            <ShoppingListRow
              {...item}
              onTick={onTick}
              onOpen={onOpen}
              onDelete={onDelete}
              isDisabled={!!list.completed}
              wasTouchedLast={!list.completed && item.entry.id === touchedLast}
            />
          )}
        />
        {isFiltering && (
          <ShoppingListFilterDrawer
            entries={listed}
            places={places}
            filters={filters}
            onConfirm={(chosen) => {
              // Confirming also unmounts the drawer, so it starts from the current `filters` when
              // it is opened again.
              setFilters(chosen);
              setIsFiltering(false);
            }}
            onClose={() => setIsFiltering(false)}
          />
        )}
        {dialog}
      </Box>
    </PageFrame>
  );
}
