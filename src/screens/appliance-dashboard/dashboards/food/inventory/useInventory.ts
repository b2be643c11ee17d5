/*
 * Gives a page the items, filters and loading status of one inventory, and keeps them up to date.
 * Data flows one way: reload and setFilters only dispatch actions, and the selectors pick up what
 * the store makes of them. The names of categories are requested separately, once an item turns
 * out to need a missing one.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useWhen } from '@/app/core/useWhen';
import type { InventoryFilters } from '../model/filters';
import { foodListsSlice } from '../state/foodListsSlice';
import { getCategoryNames, getListedItems, getSmartInventoryOrderAndFilters } from '../state/inventoryView';
import { smartInventorySlice } from '../state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

/** Loads an inventory, with the places and categories that its items refer to. */
export function useInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  const items = useAppSelector((state) => getListedItems(state, macAddress));
  const filters = useAppSelector((state) => getSmartInventoryOrderAndFilters(state, macAddress));
  const status = pageStatusOf(useAppSelector((state) => selectors.getSmartInventoryProgress(state, macAddress)));

  // The three requests don't wait for each other, so items may arrive before the places and
  // categories that they refer to.
  const reload = () => {
    dispatch(actions.retrieveSmartInventoryCategories());
    dispatch(actions.retrieveSmartInventoryAllPositions());
    dispatch(actions.retrieveSmartInventoryItems({ macAddress }));
  };
  // In a shop the phone has to show what the others at home have eaten since.
  useKeptFresh(reload, macAddress);

  const names = useAppSelector(getCategoryNames);
  // Without any names nothing counts as unknown, or every item with a category would. If the names
  // hold only '3', an item with category 7 is unknown, while one without a category is not. Ids
  // are compared as text, as the names have text keys.
  const hasUnknown =
    names.size > 0 && items.some(({ item: { idMacrocategoryCategory: id } }) => id != null && !names.has(String(id)));
  useWhen(hasUnknown, () => dispatch(foodListsSlice.actions.retrieveFoodCategoryRefrigerator()));

  const setFilters = (chosen: InventoryFilters) =>
    void dispatch(actions.setSmartInventoryFilters({ macAddress, filters: chosen }));
  return { items, filters, setFilters, status, reload };
}
