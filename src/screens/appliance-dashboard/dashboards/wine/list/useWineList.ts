import { useEffect, useRef } from 'react';
import { useTrouble } from '@/_shared/blocks/page-status/useTrouble';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import { getBottleStored, getFilteredWines, getLoadedWines } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { queryOf, type WineFilters } from './model/wineFilters';

const { actions, selectors } = wineCellarSlice;

/** Enough to fill the first screen. */
const FIRST_PAGE = 20;
/** The debounce time after the last change of a number of bottles. */
const QUIET_MS = 1500;

/**
 * The active cellar's filtered and sorted wines. At first one page is requested from the service. Once the whole list
 * is loaded, it's filtered locally, which is faster and also works offline.
 */
export function useWineList(filters: WineFilters, onlyFavourites: boolean) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isWhole = useAppSelector(getLoadedWines) !== undefined;
  const all = useAppSelector(getBottleStored);
  const firstPage = useAppSelector(getFilteredWines);
  const hasFailed = useAppSelector(selectors.getWineListFailed);
  const trouble = useTrouble();

  const reload = () => void dispatch(actions.retrieveAllWines(macAddress));
  useEffect(() => void dispatch(actions.retrieveAllWines(macAddress)), [dispatch, macAddress]);
  useEffect(() => {
    if (isWhole) return;
    const query = queryOf(filters, onlyFavourites);
    dispatch(actions.retrieveAllWinesFiltered({ ...query, macAddress, offset: 0, limit: FIRST_PAGE }));
  }, [dispatch, macAddress, isWhole, filters, onlyFavourites]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [macAddress]);
  /** Reloads the list after several quick changes, as some of their responses may have been missed. Debounced. */
  const reloadSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(reload, QUIET_MS);
  };

  const wines = isWhole ? narrowedWines(all, queryOf(filters, onlyFavourites)) : firstPage;
  const status = isWhole || wines.length > 0 ? undefined : hasFailed ? trouble : 'loading';
  /** If the full list couldn't be loaded, only the first page is available, so the request is repeated. */
  const loadRest = () => {
    if (hasFailed && !isWhole) reload();
  };
  return { wines, status, reload, reloadSoon, loadRest } as const;
}
