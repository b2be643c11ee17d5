import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import { useWineListStatus } from '../components/useStoredWines';
import { getBottleStored, getFilteredWines } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { queryOf, type WineFilters } from './model/wineFilters';

const { actions } = wineCellarSlice;

/** Enough to fill the first screen. */
const FIRST_PAGE = 20;

/**
 * The active cellar's filtered and sorted wines. At first one page is requested from the service. Once the whole list
 * is loaded, it's filtered locally, which is faster and also works offline.
 */
export function useWineList(filters: WineFilters, onlyFavourites: boolean) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const whole = useWineListStatus();
  const isWhole = whole.status === undefined;
  const all = useAppSelector(getBottleStored);
  const firstPage = useAppSelector(getFilteredWines);

  useEffect(() => void dispatch(actions.retrieveAllWines(macAddress)), [dispatch, macAddress]);
  useEffect(() => {
    if (isWhole) return;
    const query = queryOf(filters, onlyFavourites);
    dispatch(actions.retrieveAllWinesFiltered({ ...query, macAddress, offset: 0, limit: FIRST_PAGE }));
  }, [dispatch, macAddress, isWhole, filters, onlyFavourites]);

  const wines = isWhole ? narrowedWines(all, queryOf(filters, onlyFavourites)) : firstPage;
  return {
    wines,
    status: wines.length > 0 ? undefined : whole.status,
    /** If the full list couldn't be loaded, only the first page is available, so the request is repeated. */
    loadRest() {
      if (!isWhole && whole.status !== 'loading') whole.onRetry();
    },
  };
}
