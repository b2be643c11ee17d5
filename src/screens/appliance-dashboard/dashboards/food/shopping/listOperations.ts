import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { ShoppingListItem, ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { WIDGET } from '../model/inventoryKey';
import { PIECE } from '../model/quantityText';
import { foodListsSlice } from '../state/foodListsSlice';
import { getKitchen } from '../state/inventoryView';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { isInCart } from './model/cart';
import { asGroceries } from './model/groceries';
import { isOfRefrigerator, refrigeratorKey } from './model/listKinds';
import { entriesAlike } from './model/searchFoods';
import { toastType } from './model/toastType';

const { actions, selectors } = shoppingListsSlice;
const { retrieveFoodItemRefrigerator, retrieveInventoryFoodList } = foodListsSlice.actions;
const { multipleInsertSmartInventoryItems, showSmartInventoryAddItemAlert } = smartInventorySlice.actions;

/** A thunk whose promise resolves to true if all requests have succeeded. */
type Operation = AppThunk<Promise<ChangeAnswer>>;

export interface ListAt {
  macAddress: string;
  list: ShoppingListRecord;
}

/** Runs an operation, and shows its toast only if it has succeeded. */
export const telling =
  (toast: toastType, operation: Operation): Operation =>
  async (dispatch) => {
    const isDone = await dispatch(operation);
    if (isDone) dispatch(actions.storeLastActions(toast));
    return isDone;
  };

/** Runs the operations one after the other, and stops at the first failure. */
const inOrder =
  (operations: readonly Operation[]): Operation =>
  async (dispatch) => {
    for (const operation of operations) {
      const isDone = await dispatch(operation);
      if (!isDone) return isDone;
    }
    return true;
  };

/** Reads the entries first, as another phone may have changed them or the cart. */
const withEntries =
  ({ macAddress, list }: ListAt, operationOn: (entries: readonly ShoppingListItem[]) => Operation): Operation =>
  async (dispatch, getState) => {
    const shoppingList = list.id;
    if (!(await dispatch(sendChange(actions.checkEntries({ macAddress, shoppingList }))))) return false;
    return dispatch(operationOn(selectors.getCurrentShoppingListRef(getState(), shoppingList)));
  };

function editList({ macAddress, list: { id } }: ListAt, change: Partial<ShoppingListRecord>): Operation {
  const edit = isOfRefrigerator(id) ? actions.editShoppingListRef : actions.editSmartStorageShoppingList;
  return sendChange(edit({ macAddress, shoppingListId: id, ...change }));
}

const setCompleted =
  (at: ListAt, completed: boolean): Operation =>
  async (dispatch) => {
    const isDone = await dispatch(editList(at, { completed }));
    if (isDone) dispatch(actions.shoppingListCompleted(at.list.id));
    return isDone;
  };

export const createList =
  (macAddress: string, name: string): Operation =>
  (dispatch, getState) => {
    const toast = selectors.getShoppingLists(getState(), macAddress).length > 0 ? toastType.ADD_SL : toastType.FIRST_SL;
    return dispatch(telling(toast, sendChange(actions.createSmartStorageShoppingList({ macAddress, name }))));
  };

export const renameList = (at: ListAt, name: string) => telling(toastType.EDIT_SL, editList(at, { name }));

function deleteList({ macAddress, list }: ListAt) {
  const remove = isOfRefrigerator(list.id) ? actions.deleteShoppingListRef : actions.deleteSmartStorageShoppingList;
  return sendChange(remove({ macAddress, shoppingListId: list.id, fromDetails: false, data: list }));
}

export const deleteLists = (lists: readonly ListAt[]) => telling(toastType.REMOVE_SL, inOrder(lists.map(deleteList)));

export const setInCart = ({ macAddress, list }: ListAt, { id = '' }: ShoppingListItem, inCart: boolean) =>
  actions.manageSmartStorageShoppingListCart({ macAddress, shoppingList: list.id, shoppingListItem: id, inCart });

/** Adds food to the list: one more of an entry that's still to be bought, or a new entry. */
export const addToList = (at: ListAt, data: ShoppingListItem): Operation => {
  const ofList = { macAddress: at.macAddress, shoppingList: at.list.id };
  const findKnown = (entries: readonly ShoppingListItem[]) =>
    entriesAlike(entries, data).find((entry) => !isInCart(entry) && (!entry.unit || entry.unit === PIECE));

  function addTo(entries: readonly ShoppingListItem[]): Operation {
    const known = findKnown(entries);
    if (known?.id === undefined) return sendChange(actions.addItemToSmartStorageShoppingList({ ...ofList, data }));
    return sendChange(actions.addToEntry({ ...ofList, shoppingListItem: known.id, more: 1, noLoading: true }));
  }
  return (dispatch, getState) => {
    const entries = selectors.getCurrentShoppingListRef(getState(), at.list.id);
    return dispatch(findKnown(entries) ? withEntries(at, addTo) : addTo(entries));
  };
};

/** Called from the list's own page, if nothing is moved to the inventory. */
export const completeList = (at: ListAt) => telling(toastType.SL_COMPLETED_ITEM_DETAIL, setCompleted(at, true));

/** Unticks all entries, including those hidden by a filter and those whose last untick was rejected. */
export const repeatList = (at: ListAt, toast: toastType = toastType.SL_RESTORED_ITEM_DETAIL) =>
  withEntries(at, (entries) => (dispatch, getState) => {
    const unconfirmed = selectors.getUnconfirmedTicks(getState());
    const emptying = entries
      .filter((entry) => isInCart(entry) || String(entry.id) in unconfirmed)
      .map((entry) => sendChange(setInCart(at, entry, false)));
    return dispatch(telling(toast, inOrder([...emptying, setCompleted(at, false)])));
  });

const setProcessing = (value: boolean) => loadersSlice.actions.setLoader({ loaderName: 'processingListItems', value });

export const storeFood =
  (macAddress: string, items: readonly SmartInventoryItem[]): Operation =>
  async (dispatch) => {
    dispatch(setProcessing(true));
    const isDone = await dispatch(sendChange(multipleInsertSmartInventoryItems({ macAddress, items })));
    dispatch(setProcessing(false));
    if (isDone) dispatch(showSmartInventoryAddItemAlert(false));
    return isDone;
  };

const isCompleted = (state: AppState, { macAddress, list }: ListAt) =>
  selectors
    .getShoppingLists(state, isOfRefrigerator(list.id) ? refrigeratorKey(macAddress) : macAddress)
    .some(({ id, completed }) => id === list.id && completed);

/**
 * Completes the list only after its groceries have been stored in the inventory. They aren't stored twice, neither by a
 * retry nor after another phone has completed the list.
 */
export const validateCart =
  (at: ListAt, groceries: readonly SmartInventoryItem[], toast: toastType = toastType.SL_COMPLETED): Operation =>
  async (dispatch, getState) => {
    const items = groceries.filter(({ id }) => !selectors.getEntriesPutAway(getState()).includes(id));
    if (items.length > 0) {
      const { macAddress, list } = at;
      if (!(await dispatch(sendChange(actions.checkShoppingLists({ macAddress, shoppingList: list.id })))))
        return false;
      if (isCompleted(getState(), at)) {
        dispatch(actions.shoppingListCompleted(list.id));
        dispatch(actions.storeLastActions(toastType.ALREADY_COMPLETED));
        return true;
      }
      const isStored = await dispatch(storeFood(at.macAddress, items));
      if (!isStored) return isStored;
      dispatch(actions.entriesPutAway(items.map(({ id }) => id)));
    }
    return dispatch(telling(toast, setCompleted(at, true)));
  };

/**
 * Without the known foods, the bought ones would get neither their place nor a date. The place also needs the food lists,
 * but a service may have none for the home's own inventory.
 */
const readKitchen =
  (macAddress: string): Operation =>
  async (dispatch, getState) => {
    const { catalogue, foodLists } = getKitchen(getState(), macAddress);
    const hasLists = foodLists.length > 0 || (await dispatch(sendChange(retrieveInventoryFoodList({ macAddress }))));
    if (!hasLists && macAddress !== WIDGET) return false;
    return catalogue.length > 0 || dispatch(sendChange(retrieveFoodItemRefrigerator()));
  };

/** Moves the bought entries to the inventory, each to its place and with a date, and completes the list. */
const putAway =
  (at: ListAt, bought: readonly ShoppingListItem[], toast?: toastType): Operation =>
  async (dispatch, getState) => {
    if (bought.length > 0 && !(await dispatch(readKitchen(at.macAddress)))) return false;
    const state = getState();
    const kitchen = getKitchen(state, at.macAddress);
    const checked = selectors.getCheckedEntries(state);
    const groceries = bought.map((entry) => asGroceries(entry, kitchen, new Date(), checked[entry.id ?? '']));
    return dispatch(validateCart(at, groceries, toast));
  };

/** Called from the cart's own page. If the cart is empty by now, the list may have been repeated elsewhere. */
export const putCartAway = (at: ListAt) =>
  withEntries(at, (entries) => {
    const bought = entries.filter(isInCart);
    return bought.length > 0 ? putAway(at, bought) : async () => false;
  });

/** Called from an overview. Completing first moves the bought entries to the inventory; repeating unticks them. */
const completeOrRepeat = (at: ListAt): Operation =>
  at.list.completed
    ? repeatList(at, toastType.SL_RESTORED)
    : withEntries(at, (entries) => (dispatch, getState) => {
        const bought = demoSlice.selectors.getIsDemoMode(getState()) ? [] : entries.filter(isInCart);
        return dispatch(putAway(at, bought, toastType.COMPLETE_SL));
      });

export const completeOrRepeatLists = (lists: readonly ListAt[]) => inOrder(lists.map(completeOrRepeat));
