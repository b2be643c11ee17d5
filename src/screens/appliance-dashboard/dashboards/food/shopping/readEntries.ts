import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { isOfRefrigerator } from './model/listKinds';

const { retrieveItemsDetailShoppingList, retrieveSmartStorageDetailShoppingList } = shoppingListsSlice.actions;

type OfList = Parameters<typeof retrieveSmartStorageDetailShoppingList>[0];

/** Asks for a shopping list's entries at the path of its kind. */
export const readEntries = (list: OfList) =>
  (isOfRefrigerator(list.shoppingList) ? retrieveItemsDetailShoppingList : retrieveSmartStorageDetailShoppingList)(
    list,
  );
