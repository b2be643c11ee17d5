/*
 * Requests the food lists when a picker opens and reads them back from the store. The argument
 * names the list that the picker can't do without: it decides the status, and whether foods are
 * requested besides the categories.
 */
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { foodListsSlice } from '../../state/foodListsSlice';
import { smartInventorySlice } from '../../state/smartInventorySlice';

const { actions, selectors } = foodListsSlice;
const { setGenericErrorInventory } = smartInventorySlice.actions;

/** The known foods and their categories. This page shows the error itself, so it resets the global error flag. */
export function useFoodCatalogue(needed: 'foodTypes' | 'foodCategory') {
  const dispatch = useAppDispatch();
  const lists = {
    foodTypes: useAppSelector(selectors.getFoodItemRefrigerator),
    foodCategory: useAppSelector(selectors.getFoodCategoryRefrigerator),
  };
  const hasFailed = useAppSelector(smartInventorySlice.selectors.getGenericErrorInventory);
  const waiting = hasFailed ? 'failed' : 'loading';

  const reload = useCallback(() => {
    dispatch(setGenericErrorInventory(false));
    dispatch(actions.retrieveFoodCategoryRefrigerator());
    if (needed === 'foodTypes') dispatch(actions.retrieveFoodItemRefrigerator());
  }, [dispatch, needed]);
  // As reload is memoised, this runs on opening and again only if another list is needed. The
  // cleanup keeps a failure from outliving the page.
  useEffect(() => {
    reload();
    return () => void dispatch(setGenericErrorInventory(false));
  }, [dispatch, reload]);

  // A list that is already in the store is shown at once without a status, even if requesting it
  // again fails.
  return { ...lists, status: lists[needed].length > 0 ? undefined : waiting, reload } as const;
}
