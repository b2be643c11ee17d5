import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { utilsSlice } from '@/services/state/utilsSlice';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getLoadedWines } from '../state/wineSelectors';

const { actions, selectors } = wineCellarSlice;

/** Brings the wines and the whole history of the open cellar, and tells what stands in place of the figures until then. */
export function useCellarStatistics() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const hasWines = useAppSelector(getLoadedWines) !== undefined;
  const hasFailed = useAppSelector(selectors.getWineListFailed);
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);

  const askWines = () => void dispatch(actions.retrieveAllWines(macAddress));
  const askPast = () => void dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  useEffect(() => {
    if (!hasWines) dispatch(actions.retrieveAllWines(macAddress));
  }, [dispatch, macAddress, hasWines]);
  useEffect(
    () => void dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true })),
    [dispatch, macAddress],
  );

  const trouble = isOffline ? 'offline' : 'failed';
  const status = hasWines ? undefined : hasFailed ? trouble : 'loading';
  return { status, askWines, askPast } as const;
}
