import { useCallback, useEffect } from 'react';
import { usePageStatus } from '@/_shared/blocks/page-status/usePageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { shoppingListsSlice } from '../state/shoppingListsSlice';

const { actions, selectors } = shoppingListsSlice;

/** Loads the shopping lists of an inventory. */
export function useShoppingLists(macAddress: string) {
  const dispatch = useAppDispatch();
  const lists = useAppSelector((state) => selectors.getShoppingLists(state, macAddress));
  const status = usePageStatus(useAppSelector((state) => selectors.getShoppingListsProgress(state, macAddress)));
  const reload = useCallback(
    () => void dispatch(actions.retrieveSmartStorageShoppingList({ macAddress })),
    [dispatch, macAddress],
  );
  useEffect(reload, [reload]);
  return { lists, status, reload };
}
