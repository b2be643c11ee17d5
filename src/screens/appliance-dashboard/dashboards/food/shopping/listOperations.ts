import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { ShoppingListItem, ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { InventoryListType } from '../../refrigerators/model/RefrigeratorCommandType';
import { DefaultTag } from '../model/DefaultTag';
import { FREEZER, FRIDGE } from '../model/places';
import { sendChange } from '../sendChange';
import { foodListsSlice } from '../state/foodListsSlice';
import { getSmartInventoryOrderAndFilters } from '../state/inventoryView';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { isBought, isInCart } from './model/cart';
import { toastType } from './model/toastType';

const { actions, selectors } = shoppingListsSlice;
const { addFoodItemToList, retrieveInventoryFoodList } = foodListsSlice.actions;
const { multipleInsertSmartInventoryItems, showSmartInventoryAddItemAlert, setGenericErrorInventory } =
  smartInventorySlice.actions;

/** A thunk whose promise resolves to true if all requests have succeeded. */
type Operation = AppThunk<Promise<boolean>>;

/** Where lists are shown: in the smart storage's tab, on the home's widget, or on a refrigerator's own page. */
export type ListsView = 'tab' | 'widget' | 'refrigerator';

export interface ListAt {
  macAddress: string;
  list: ShoppingListRecord;
  view?: ListsView;
}

const markedTags = [DefaultTag.fromShoppingList, DefaultTag.setAsNotBought];
const { editSmartStorageShoppingList, editShoppingListRef: editShoppingList } = actions;
const { deleteSmartStorageShoppingList, deleteShoppingListRef: deleteShoppingList } = actions;

const views = {
  tab: { isTaken: isInCart, tags: [], edit: editSmartStorageShoppingList, remove: deleteSmartStorageShoppingList },
  widget: { isTaken: isInCart, tags: markedTags, edit: editShoppingList, remove: deleteSmartStorageShoppingList },
  refrigerator: { isTaken: isBought, tags: markedTags, edit: editShoppingList, remove: deleteShoppingList },
};

const isPutAway = (state: AppState, { id = '' }: Pick<ShoppingListItem, 'id'>) =>
  selectors.getEntriesPutAway(state).includes(id);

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
    for (const operation of operations) if (!(await dispatch(operation))) return false;
    return true;
  };

/** Without loaded entries the cart's content is unknown, so the operation fails and the entries are requested. */
const withEntries =
  ({ macAddress, list }: ListAt, operationOn: (entries: readonly ShoppingListItem[]) => Operation): Operation =>
  async (dispatch, getState) => {
    const entries = selectors.getShoppingListEntries(getState())[list.id];
    if (entries) return dispatch(operationOn(entries));
    dispatch(setGenericErrorInventory(true));
    dispatch(actions.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList: list.id }));
    return false;
  };

const editList = ({ macAddress, list, view = 'tab' }: ListAt, change: Partial<ShoppingListRecord>): Operation => {
  const { id: shoppingListId, name, icon, completed } = { ...list, ...change };
  return sendChange(views[view].edit({ macAddress, shoppingListId, name, completed, ...(view !== 'tab' && { icon }) }));
};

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

const deleteList = ({ macAddress, list, view = 'tab' }: ListAt) =>
  sendChange(views[view].remove({ macAddress, shoppingListId: list.id, fromDetails: false, data: list }));

export const deleteLists = (lists: readonly ListAt[]) => telling(toastType.REMOVE_SL, inOrder(lists.map(deleteList)));

/** The fridge's food list, or the freezer's in an appliance that has no fridge. */
function targetOf(state: AppState, macAddress: string) {
  const hasFridge = getSmartInventoryOrderAndFilters(state, macAddress).positions.some(({ id }) => id === FRIDGE.id);
  const [place, listType] = hasFridge ? [FRIDGE, InventoryListType.FRIDGE] : [FREEZER, InventoryListType.FREEZER];
  const foodLists = foodListsSlice.selectors.getFoodListRefrigerator(state, macAddress);
  return { listType, listName: listType, listId: foodLists.find(({ type }) => type === place.id)?.id ?? place.id };
}

const putAway =
  (macAddress: string, { id = '', quantity = 1, expirationDate: _, ...entry }: ShoppingListItem): Operation =>
  async (dispatch, getState) => {
    if (isPutAway(getState(), { id })) return true;
    const target = targetOf(getState(), macAddress);
    const data = { ...entry, ...target, qty: quantity };
    const add = addFoodItemToList({ macAddress, foodList: target.listId, data, fromSl: true });
    const isDone = await dispatch(sendChange(add));
    if (isDone) dispatch(actions.entriesPutAway([id]));
    return isDone;
  };

/** Called from an overview. Completing first moves the bought entries to the inventory; repeating unticks them. */
const completeOrRepeat = (at: ListAt) =>
  withEntries(at, (entries) => async (dispatch, getState) => {
    const { macAddress, list, view = 'tab' } = at;
    const { isTaken, tags } = views[view];
    const isDemoMode = demoSlice.selectors.getIsDemoMode(getState());
    const writeBack = (copy: ShoppingListItem) => {
      const data = list.completed ? { ...copy, inCart: false } : copy;
      const entry = { macAddress, shoppingList: list.id, shoppingListItem: copy.id ?? '', fromDetails: false };
      return sendChange(actions.editItemToShoppingList({ ...entry, data }));
    };
    const steps = entries
      .filter(isTaken)
      .map((entry) => ({ ...entry, tags, foodCategoryId: entry.categoryId }))
      .map((copy) => (list.completed || isDemoMode ? writeBack(copy) : putAway(macAddress, copy)));

    const toast = list.completed ? toastType.SL_RESTORED : toastType.COMPLETE_SL;
    const isDone = await dispatch(telling(toast, inOrder([...steps, setCompleted(at, !list.completed)])));
    if (list.completed && !isDemoMode) dispatch(retrieveInventoryFoodList(macAddress));
    return isDone;
  });

export const completeOrRepeatLists = (lists: readonly ListAt[]) => inOrder(lists.map(completeOrRepeat));

export const setInCart = ({ macAddress, list }: ListAt, { id = '' }: ShoppingListItem, inCart: boolean) =>
  actions.manageSmartStorageShoppingListCart({ macAddress, shoppingList: list.id, shoppingListItem: id, inCart });

/** Called from the list's own page, if nothing is moved to the inventory. */
export const completeList = (at: ListAt) => telling(toastType.SL_COMPLETED_ITEM_DETAIL, setCompleted(at, true));

/** Unticks all entries, including those hidden by a filter and those whose last untick was rejected. */
export const repeatList = (at: ListAt) =>
  withEntries(at, (entries) => (dispatch, getState) => {
    const unconfirmed = selectors.getUnconfirmedTicks(getState());
    const emptying = entries
      .filter((entry) => isInCart(entry) || String(entry.id) in unconfirmed)
      .map((entry) => sendChange(setInCart(at, entry, false)));
    return dispatch(telling(toastType.SL_RESTORED_ITEM_DETAIL, inOrder([...emptying, setCompleted(at, false)])));
  });

/** Completes the list only after its groceries have been stored in the inventory. A retry doesn't store them twice. */
export const validateCart =
  (at: ListAt, groceries: readonly SmartInventoryItem[]): Operation =>
  async (dispatch, getState) => {
    const items = groceries.filter((item) => !isPutAway(getState(), item));
    if (items.length > 0) {
      const insert = multipleInsertSmartInventoryItems({ macAddress: at.macAddress, items });
      if (!(await dispatch(sendChange(insert)))) return false;
      dispatch(showSmartInventoryAddItemAlert(false));
      dispatch(actions.entriesPutAway(items.map(({ id }) => id)));
    }
    return dispatch(telling(toastType.SL_COMPLETED, setCompleted(at, true)));
  };
