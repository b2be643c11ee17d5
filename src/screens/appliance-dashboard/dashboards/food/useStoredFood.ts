import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { isToBeUsedUp } from './model/expiry';
import { getListedItems } from './state/inventoryView';
import { smartInventorySlice } from './state/smartInventorySlice';
import { useToday } from './useToday';

const { actions, selectors } = smartInventorySlice;

/** Reloads an inventory, and the categories that its items refer to, once when the screen mounts. */
export function useLoadInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(actions.retrieveSmartInventoryCategories());
    dispatch(actions.retrieveSmartInventoryItems({ macAddress }));
  }, [dispatch, macAddress]);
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
