import { useCallback, useEffect } from 'react';
import { usePageStatus } from '@/_shared/blocks/page-status/usePageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Routes } from '@/app/core/Routes';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { useSwipeDeletion } from '../inventory/useSwipeDeletion';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { entryAsItem, itemAsEntry } from './model/entries';

const inventory = smartInventorySlice;
const shopping = shoppingListsSlice;

export interface StoredItem {
  item: SmartInventoryItem;
  save: (item: SmartInventoryItem) => void;
  remove: () => void;
}

/** A common interface for editing an inventory item or an entry of a shopping list. */
export function useStoredItem({ macAddress, itemId, editItem }: Routes['SmartInventoryEditItem']) {
  const dispatch = useAppDispatch();
  const shoppingList = editItem?.id;
  const isIt = ({ id }: { id?: string | number }) => String(id) === String(itemId);
  const askAndDelete = useSwipeDeletion(macAddress);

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

  const reload = useCallback(() => {
    if (shoppingList === undefined) dispatch(inventory.actions.retrieveSmartInventoryItems({ macAddress }));
    else dispatch(shopping.actions.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList }));
  }, [dispatch, macAddress, shoppingList]);
  useEffect(() => {
    if (progress === 'loading') reload();
  }, [progress, reload]);

  function storedItem(): StoredItem | undefined {
    if (shoppingList === undefined) {
      return (
        item && {
          item,
          save: (edited) => dispatch(inventory.actions.editSmartInventoryItems({ macAddress, items: [edited] })),
          remove: () => void askAndDelete(item),
        }
      );
    }
    if (entry?.id === undefined) return undefined;
    const address = { macAddress, shoppingList, shoppingListItem: entry.id, fromDetails: false, noLoading: true };
    return {
      item: entryAsItem(entry),
      save: (edited) =>
        dispatch(shopping.actions.updateSmartInventoryItem({ ...address, data: itemAsEntry(edited, entry) })),
      remove: () => dispatch(shopping.actions.deleteFoodItemToShoppingList(address)),
    };
  }
  return { stored: storedItem(), status: usePageStatus(progress), reload };
}
