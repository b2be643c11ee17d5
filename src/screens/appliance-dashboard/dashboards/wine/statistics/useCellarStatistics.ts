import { useEffect } from 'react';
import { useTrouble } from '@/_shared/blocks/page-status/useTrouble';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getLoadedWines } from '../state/wineSelectors';

const { actions, selectors } = wineCellarSlice;

/** Loads the active cellar's wines and whole history, and returns the status until then. */
export function useCellarStatistics() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const hasWines = useAppSelector(getLoadedWines) !== undefined;
  const hasFailed = useAppSelector(selectors.getWineListFailed);
  const trouble = useTrouble();

  const askWines = () => void dispatch(actions.retrieveAllWines(macAddress));
  const askPast = () => void dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true }));
  useEffect(() => {
    if (!hasWines) dispatch(actions.retrieveAllWines(macAddress));
  }, [dispatch, macAddress, hasWines]);
  useEffect(
    () => void dispatch(actions.retrieveAllActivities({ macAddress, fromStats: true })),
    [dispatch, macAddress],
  );

  const status = hasWines ? undefined : hasFailed ? trouble : 'loading';
  return { status, askWines, askPast } as const;
}
