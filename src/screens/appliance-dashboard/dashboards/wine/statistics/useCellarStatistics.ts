import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useStoredWines, useWineListStatus } from '../components/useStoredWines';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { retrieveAllActivities } = wineCellarSlice.actions;

/** Loads the active cellar's wines and whole history, and returns the status until the wines are there. */
export function useCellarStatistics() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  useStoredWines();
  const { status, onRetry: askWines } = useWineListStatus();

  const askPast = () => void dispatch(retrieveAllActivities({ macAddress, fromStats: true }));
  useEffect(() => void dispatch(retrieveAllActivities({ macAddress, fromStats: true })), [dispatch, macAddress]);
  return { status, askWines, askPast };
}
