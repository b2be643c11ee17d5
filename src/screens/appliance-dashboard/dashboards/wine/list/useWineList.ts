import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import { utilsSlice } from '@/services/state/utilsSlice';
import { getBottleStored, getFilteredWines, getLoadedWines } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { queryOf, type WineFilters } from './model/wineFilters';

const { actions, selectors } = wineCellarSlice;

/** What is seen before anybody scrolls. */
const FIRST_PAGE = 20;
/** A person who counts bottles has stopped by then. */
const QUIET_MS = 1500;

/**
 * The open cellar's wines as they are narrowed and ordered. The service narrows the first page; as soon as the whole list has come,
 * the phone does it at once, also without a network.
 */
export function useWineList(filters: WineFilters, onlyFavourites: boolean) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isWhole = useAppSelector(getLoadedWines) !== undefined;
  const all = useAppSelector(getBottleStored);
  const firstPage = useAppSelector(getFilteredWines);
  const hasFailed = useAppSelector(selectors.getWineListFailed);
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);

  const reload = () => void dispatch(actions.retrieveAllWines(macAddress));
  useEffect(() => void dispatch(actions.retrieveAllWines(macAddress)), [dispatch, macAddress]);
  useEffect(() => {
    if (isWhole) return;
    const query = queryOf(filters, onlyFavourites);
    dispatch(actions.retrieveAllWinesFiltered({ ...query, macAddress, offset: 0, limit: FIRST_PAGE }));
  }, [dispatch, macAddress, isWhole, filters, onlyFavourites]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [macAddress]);
  /** Of quick changes the service's answers may be missed. */
  const reloadSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(reload, QUIET_MS);
  };

  const wines = isWhole ? narrowedWines(all, queryOf(filters, onlyFavourites)) : firstPage;
  const trouble = isOffline ? 'offline' : 'failed';
  const status = isWhole || wines.length > 0 ? undefined : hasFailed ? trouble : 'loading';
  /** Of a list that hasn't come whole, only the first page is there. */
  const loadRest = () => {
    if (hasFailed && !isWhole) reload();
  };
  return { wines, status, reload, reloadSoon, loadRest } as const;
}
