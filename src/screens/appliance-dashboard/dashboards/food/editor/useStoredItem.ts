/*
 * Finds the item to edit in the store and pairs it with functions that save and delete it. The id
 * of `editItem` decides the source: without one it's the appliance's inventory, otherwise that
 * shopping list. `storedItem` then builds one of three variants, for an inventory item, a list
 * entry or a bought entry, all with the same interface. `progress` follows the same source, starts
 * the loading and gives the page's status.
 */
import { useCallback, useEffect } from 'react';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useToday } from '@/app/core/useToday';
import type { Routes } from '@/app/core/Routes';
import { sendChange } from '@/app/frame/sendChange';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { useSwipeDeletion } from '../inventory/useSwipeDeletion';
import { asGroceries } from '../shopping/model/groceries';
import { readEntries } from '../shopping/readEntries';
import { getKitchen } from '../state/inventoryView';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { asEntryChanges, entryAsItem } from './model/entries';
import type { SaveItem } from './useSaveAsYouGo';

const inventory = smartInventorySlice;
const shopping = shoppingListsSlice;

export interface StoredItem {
  item: SmartInventoryItem;
  save: SaveItem;
  remove: () => void;
}

/** A common interface for editing an inventory item or an entry of a shopping list. */
export function useStoredItem(params: Routes['SmartInventoryEditItem']) {
  const { macAddress, itemId, editItem, fromShoppingListCartItemsValidation: isFromCart } = params;
  const dispatch = useAppDispatch();
  const shoppingList = editItem?.id;
  // Compares as text, so an `itemId` of "12" finds the id 12.
  const isIt = ({ id }: { id?: string | number }) => String(id) === String(itemId);
  const askAndDelete = useSwipeDeletion(macAddress);

  // Also runs for a shopping list, as hooks can't be conditional; `storedItem` ignores the result
  // then.
  const item = useAppSelector((state) => inventory.selectors.getSmartInventoryItems(state, macAddress).find(isIt));
  const entry = useAppSelector((state) =>
    shoppingList === undefined
      ? undefined
      : shopping.selectors.getCurrentShoppingListRef(state, shoppingList).find(isIt),
  );
  const progress = useAppSelector((state) =>
    shoppingList === undefined
      ? inventory.selectors.getSmartInventoryProgress(state, macAddress)
      : shopping.selectors.getShoppingListProgress(state, shoppingList),
  );

  const kitchen = useAppSelector((state) => getKitchen(state, macAddress));
  const checked = useAppSelector(shopping.selectors.getCheckedEntries);
  const today = useToday();

  // Memoised because the effect below depends on it: a new function in each render would request
  // the list again while it's loading.
  const reload = useCallback(() => {
    if (shoppingList === undefined) dispatch(inventory.actions.retrieveSmartInventoryItems({ macAddress }));
    else dispatch(readEntries({ macAddress, shoppingList }));
  }, [dispatch, macAddress, shoppingList]);
  useEffect(() => {
    // No other progress starts a request here, so trying again is up to the caller, with the
    // returned `reload`.
    if (progress === 'loading') reload();
  }, [progress, reload]);

  function storedItem(): StoredItem | undefined {
    if (shoppingList === undefined) {
      return (
        item && {
          item,
          save(_, changes) {
            // Holds just the changed fields and the id: a quantity set to 3 for item 4 gives `{
            // quantity: 3, id: 4 }`. The id comes last, so `changes` can't replace it.
            const items = [{ ...changes, id: item.id }];
            return dispatch(sendChange(inventory.actions.editSmartInventoryItems({ macAddress, items })));
          },
          remove: () => void askAndDelete(item),
        }
      );
    }
    // Also drops an entry without an id, which `isIt` would match with a missing `itemId`, as both
    // become "undefined".
    if (entry?.id === undefined) return undefined;
    const address = { macAddress, shoppingList, shoppingListItem: entry.id, fromDetails: false, noLoading: true };
    const remove = () => dispatch(shopping.actions.deleteFoodItemToShoppingList(address));
    if (isFromCart) {
      return {
        item: asGroceries(entry, kitchen, today, checked[entry.id]),
        // Takes the whole edited item, not the changes, and reports success right after the
        // dispatch, so the editor has no request to wait for.
        async save(edited) {
          dispatch(shopping.actions.checkEntry(edited));
          return true;
        },
        remove,
      };
    }
    return {
      item: entryAsItem(entry),
      save(_, changes) {
        // The catalogue is needed for a new name: the entry is linked to the food found under it,
        // or to none.
        const data = asEntryChanges(changes, entry, kitchen.catalogue);
        return dispatch(sendChange(shopping.actions.updateSmartInventoryItem({ ...address, data })));
      },
      remove,
    };
  }
  // `stored` is undefined until the item has been loaded, and again once it's no longer in the
  // list, so callers must check it.
  return { stored: storedItem(), status: pageStatusOf(progress), reload };
}
