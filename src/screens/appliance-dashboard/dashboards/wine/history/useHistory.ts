import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedHistory } from '@/services/model/records/narrowedHistory';
import { utilsSlice } from '@/services/state/utilsSlice';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getFilteredHistory, getHistory } from '../state/wineSelectors';
import { historyQueryOf, type HistoryFilters } from './model/historyFilters';

const { actions, selectors } = wineCellarSlice;

/** What is seen before anybody scrolls. */
const FIRST_PAGE = 20;

/**
 * What happened in the open cellar, as it's narrowed and ordered. The service narrows the first page; as soon as the whole
 * history has come, the phone does it at once, also without a network.
 */
export function useHistory(filters: HistoryFilters) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const known = useAppSelector(getHistory);
  const firstPage = useAppSelector(getFilteredHistory);
  const hasFailed = useAppSelector(selectors.getActivitiesFailed);
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);
  const isWhole = known !== undefined && known.activities.length >= known.total;

  const reload = () => void dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  useEffect(() => {
    dispatch(actions.retrieveAllWines(macAddress));
    dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  }, [dispatch, macAddress]);
  useEffect(() => {
    if (isWhole) return;
    const query = historyQueryOf(filters);
    dispatch(actions.retrieveAllFilteredActivities({ ...query, macAddress, offset: 0, limit: FIRST_PAGE }));
  }, [dispatch, macAddress, isWhole, filters]);

  const page = isWhole ? known : (firstPage ?? known);
  const activities = narrowedHistory(page?.activities ?? [], historyQueryOf(filters));
  const trouble = isOffline ? 'offline' : 'failed';
  const awaited = hasFailed ? trouble : 'loading';
  const status = activities.length > 0 ? undefined : isWhole ? 'empty' : awaited;
  return { activities, status, reload } as const;
}
