import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { refrigeratorKey, serviceId } from './model/listKinds';

const { actions, selectors } = shoppingListsSlice;

/** Loads the shopping lists of an inventory, on demand with those that only the refrigerator has. */
export function useShoppingLists(macAddress: string, isWithOwn = false) {
  const dispatch = useAppDispatch();
  const lists = useAppSelector((state) => selectors.getShoppingLists(state, macAddress));
  const own = useAppSelector((state) => selectors.getShoppingLists(state, refrigeratorKey(macAddress)));
  const status = pageStatusOf(useAppSelector((state) => selectors.getShoppingListsProgress(state, macAddress)));
  const reload = () => {
    dispatch(actions.retrieveSmartStorageShoppingList({ macAddress }));
    if (isWithOwn) dispatch(actions.retrieveShoppingListRef({ macAddress }));
  };
  // Somebody else may have completed one meanwhile.
  useKeptFresh(reload, `${macAddress} ${isWithOwn}`);

  // A service may list the same records at both places.
  const isListed = ({ id, name }: ShoppingListRecord) =>
    lists.some((list) => String(list.id) === String(serviceId(id)) && list.name === name);
  return { lists: isWithOwn ? [...lists, ...own.filter((list) => !isListed(list))] : lists, status, reload };
}
