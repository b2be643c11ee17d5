/*
 * Fetches the discover items of a category and bridges the wait with what the store already holds.
 * The hook remembers the list that was there when the category was chosen; as soon as the store
 * holds a different array, the response has come and is used unfiltered. Until then knownOf picks
 * the fitting items from the old list.
 */
import { useEffect, useState } from 'react';
import type { AppThunk } from '@/app/core/storeHandle';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { retrieveDiscoverListByCategory } from '@/session/configuration/configThunks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { demoDiscoverItems } from '../demoDiscoverItems';
import { ALL_NEWS, knownOf } from '../model/news';

const { actions, selectors } = configSlice;

const load =
  (category: string): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(actions.setDiscoverListLoader(true));
    return dispatch(retrieveDiscoverListByCategory(category));
  };

/** The discover items of a category: first those in the store, then the response. */
export function useDiscoverItems(category = ALL_NEWS) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const all = useAppSelector((state) => (isDemoMode ? demoDiscoverItems : selectors.getDiscoverItems(state)));
  const isLoading = useAppSelector(selectors.getDiscoverListLoaded) ?? true;
  // Used as long as the request is pending, and if it fails.
  const [asked, setAsked] = useState({ category, all });
  // Setting state during rendering makes React render again at once, before anything is shown or
  // an effect runs. The condition is what stops this from looping.
  if (asked.category !== category) setAsked({ category, all });

  useEffect(() => void dispatch(load(category)), [dispatch, category]);

  // Compares references, not contents. With kitchen and laundry items in the store, choosing
  // LAUNDRY shows the old laundry items first, and the whole new array once it replaces the old
  // one.
  const isFresh = all !== asked.all;
  const items = isFresh ? all : knownOf(all, category);
  // Matters only while the list isn't fresh: a request that has ended without replacing the array
  // must have failed.
  const pending: 'loading' | 'failed' = isLoading ? 'loading' : 'failed';
  return { items, pending: isFresh || isDemoMode ? undefined : pending, reload: () => void dispatch(load(category)) };
}
