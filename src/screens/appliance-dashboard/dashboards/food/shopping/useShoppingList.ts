/*
 * Gathers what the page of a shopping list needs: the current record, its entries and their
 * loading state, the kitchen, and a way to tick entries. `reload` is given to `useKeptFresh` and
 * also returned for the page's own use. A tick is sent as a request, or kept in the store while
 * offline until it can be resent.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import { WIDGET } from '../model/inventoryKey';
import type { ListOrigin } from '../model/routes';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { useInventoryError } from '../useInventoryError';
import { setInCart } from './listOperations';
import { isOfRefrigerator } from './model/listKinds';
import { readEntries } from './readEntries';
import { useKitchen } from './useKitchen';
import { useShoppingLists } from './useShoppingLists';

const { actions, selectors } = shoppingListsSlice;
const { retrieveSmartInventoryCategories, retrieveSmartInventoryAllPositions } = smartInventorySlice.actions;

/** A shopping list with its entries, and what is known about their places. `known` is used until the lists are loaded. */
export function useShoppingList(known: ShoppingListRecord, { widgetId }: ListOrigin) {
  const dispatch = useAppDispatch();
  const activeId = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  // Without an active appliance the home's inventory is used.
  const macAddress = widgetId || !activeId ? WIDGET : activeId;
  const { lists } = useShoppingLists(macAddress, isOfRefrigerator(known.id));
  // Compared as text, so 7 matches '7'. A list that isn't among the loaded ones stays as `known`.
  const list = lists.find(({ id }) => String(id) === String(known.id)) ?? known;
  const at = { macAddress, list };
  const entries = useAppSelector((state) => selectors.getCurrentShoppingListRef(state, list.id));
  const status = pageStatusOf(useAppSelector((state) => selectors.getShoppingListProgress(state, list.id)));
  const ticks = useAppSelector(selectors.getUnconfirmedTicks);
  const isOffline = useIsOffline();
  const kitchen = useKitchen(macAddress);
  useInventoryError();

  const reload = () => {
    // Has no effect while offline, as the epic then answers with no actions.
    dispatch(actions.resendTicks());
    dispatch(retrieveSmartInventoryCategories());
    dispatch(retrieveSmartInventoryAllPositions());
    dispatch(readEntries({ macAddress, shoppingList: list.id }));
  };
  // Two people may be shopping with the same list.
  useKeptFresh(reload, `${macAddress} ${list.id}`);

  function flip(entry: ShoppingListItem) {
    // Offline only the payload is used: it is stored, and `resendTicksEpic` makes a request of it
    // again later.
    const request = setInCart(at, entry, !entry.inCart);
    dispatch(isOffline ? actions.tickOffline(request.payload) : request);
  }
  // Ticks waiting in other lists don't count here.
  const hasWaitingTicks = isOffline && entries.some(({ id = '' }) => ticks[id] !== undefined);

  return { at, entries, kitchen, status, reload, flip, hasWaitingTicks };
}
