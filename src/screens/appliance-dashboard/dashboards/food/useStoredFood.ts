import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useToday } from '@/app/core/useToday';
import { isToBeUsedUp } from './model/expiry';
import { getListedItems } from './state/inventoryView';
import { smartInventorySlice } from './state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

/** Loads an inventory, and the categories that its items refer to, and keeps them fresh. */
export function useLoadInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  useKeptFresh(() => {
    dispatch(actions.retrieveSmartInventoryCategories());
    dispatch(actions.retrieveSmartInventoryItems({ macAddress }));
  }, macAddress);
}

/** The number of items in a place or in all, and of those that expire soon. Undefined until the inventory is loaded. */
export function useStoredFood(macAddress: string, place?: string) {
  const items = useAppSelector((state) => getListedItems(state, macAddress));
  const isKnown = useAppSelector((state) => selectors.hasSmartInventoryItems(state, macAddress));
  const today = useToday();
  if (!isKnown) return undefined;
  const here = items.filter(({ item }) => !place || item.preservationType === place);
  const expiring = here.filter((listed) => isToBeUsedUp(listed, today));
  return { count: here.length, expiring: expiring.length };
}
