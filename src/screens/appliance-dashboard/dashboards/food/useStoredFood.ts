import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { isToBeUsedUp } from './model/expiry';
import { smartInventorySlice } from './state/smartInventorySlice';
import { useToday } from './useToday';

const { actions, selectors } = smartInventorySlice;

/** Reloads an inventory once when the screen mounts. */
export function useLoadInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.retrieveSmartInventoryItems({ macAddress })), [dispatch, macAddress]);
}

/** The number of items in a place or in all, and of those that expire soon. Undefined until the inventory is loaded. */
export function useStoredFood(macAddress: string, place?: string) {
  const items = useAppSelector((state) => selectors.getSmartInventoryItems(state, macAddress));
  const isKnown = useAppSelector((state) => selectors.hasSmartInventoryItems(state, macAddress));
  const today = useToday();
  if (!isKnown) return undefined;
  const here = items.filter(({ preservationType }) => !place || preservationType === place);
  const expiring = here.filter(({ expirationDate }) => isToBeUsedUp(expirationDate, today));
  return { count: here.length, expiring: expiring.length };
}
