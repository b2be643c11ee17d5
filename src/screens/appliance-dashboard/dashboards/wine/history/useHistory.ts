import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { narrowedHistory } from '@/services/model/records/narrowedHistory';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getActivities, getFilteredActivities, getIsHistoryWhole } from '../state/wineSelectors';
import { historyQueryOf, type HistoryFilters } from './model/historyFilters';

const { actions, selectors } = wineCellarSlice;

/** Enough to fill the first screen. */
const FIRST_PAGE = 20;

/**
 * The active cellar's filtered and sorted history. At first one page is requested from the service. Once the whole
 * history is loaded, it's filtered locally, which is faster and also works offline.
 */
export function useHistory(filters: HistoryFilters) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const all = useAppSelector(getActivities);
  const firstPage = useAppSelector(getFilteredActivities);
  const hasFailed = useAppSelector(selectors.getActivitiesFailed);
  const isWhole = useAppSelector(getIsHistoryWhole);

  const reload = () => void dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  useEffect(() => {
    dispatch(actions.retrieveAllWines(macAddress));
    dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  }, [dispatch, macAddress]);
  // With other filters the first page may lack what the whole has.
  const retryWhole = useEffectEvent(() => hasFailed && reload());
  useEffect(() => {
    if (isWhole) return;
    const query = historyQueryOf(filters);
    dispatch(actions.retrieveAllFilteredActivities({ ...query, macAddress, offset: 0, limit: FIRST_PAGE }));
    retryWhole();
  }, [dispatch, macAddress, isWhole, filters]);

  const query = historyQueryOf(filters);
  const found = narrowedHistory(all, query);
  const first = isWhole ? found : narrowedHistory(firstPage, query);
  const [start] = found;
  // The known part of the history is the newest. The page may still be that of the former filters.
  const isFirstBetter =
    filters.isOldestFirst && start
      ? first.some(({ createdAt }) => createdAt < start.createdAt)
      : first.length > found.length;
  const activities = isFirstBetter ? first : found;
  const awaited = hasFailed ? 'failed' : 'loading';
  const status = activities.length > 0 ? undefined : isWhole ? 'empty' : awaited;
  /** Set if the whole history couldn't be loaded, so that there's only a part of it. */
  const loadWhole = hasFailed && !isWhole && activities.length > 0 ? reload : undefined;
  return { activities, status, reload, loadWhole } as const;
}
