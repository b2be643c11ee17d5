import { useEffect, useRef } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { wineCellarSlice } from '../state/wineCellarSlice';

/** The debounce time after the last change of a number of bottles. */
const QUIET_MS = 1500;

/**
 * Returns a function that reloads the active cellar's list after several quick changes, as their responses may arrive
 * in another order. Debounced.
 */
export function useReloadSoon() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [macAddress]);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress)), QUIET_MS);
  };
}
