import { useEffect } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import { useWineListStatus } from '../components/useStoredWines';
import { getDatedWines, getFilteredWines } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { queryOf, type WineFilters } from './model/wineFilters';

const { actions } = wineCellarSlice;

/** Enough to fill the first screen. */
const FIRST_PAGE = 20;
/** Small enough to arrive in time where reception is poor. */
const NEXT_PAGE = 100;

/**
 * The active cellar's filtered and sorted wines. At first one page is requested from the service. Once the whole list
 * is loaded, it's filtered locally, which is faster and also works offline.
 */
export function useWineList(filters: WineFilters, onlyFavourites: boolean) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const whole = useWineListStatus();
  const isWhole = whole.status === undefined;
  const all = useAppSelector(getDatedWines);
  const isDated = all.every(({ createdAt }) => createdAt);
  const pages = useAppSelector(getFilteredWines);

  useKeptFresh(() => dispatch(actions.retrieveAllWines(macAddress)), macAddress);
  useEffect(() => {
    if (isWhole) return;
    const query = queryOf(filters, onlyFavourites);
    dispatch(actions.retrieveAllWinesFiltered({ ...query, macAddress, offset: 0, limit: FIRST_PAGE }));
  }, [dispatch, macAddress, isWhole, filters, onlyFavourites]);

  useEffect(() => {
    if (!isDated) dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  }, [dispatch, macAddress, isDated]);

  const query = queryOf(filters, onlyFavourites);
  const wines = narrowedWines(isWhole ? all : pages, query);
  const hasFailed = !isWhole && whole.status !== 'loading';
  return {
    wines,
    isWhole,
    status: wines.length > 0 ? undefined : whole.status,
    /** Set if the whole list couldn't be loaded, so that there are only pages of it. */
    loadWhole: hasFailed && wines.length > 0 ? whole.onRetry : undefined,
    loadNextPage() {
      if (hasFailed && pages.length > 0)
        dispatch(actions.retrieveAllWinesFiltered({ ...query, macAddress, offset: pages.length, limit: NEXT_PAGE }));
    },
  };
}
