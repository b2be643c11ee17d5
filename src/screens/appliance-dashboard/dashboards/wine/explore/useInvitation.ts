/*
 * Picks the next step from the wine list and the taste profile, and requests the wines of the
 * active cellar.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getLoadedWines } from '../state/wineSelectors';
import { useTaste } from '../taste/useTaste';

/** A suggested next step for the cellar; undefined until the data is loaded. */
export function useInvitation(): 'firstWine' | 'taste' | undefined {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const wines = useAppSelector(getLoadedWines);
  const { profile: taste, completion } = useTaste();
  // Runs again when another cellar becomes active.
  useEffect(() => void dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress)), [dispatch, macAddress]);

  // An empty cellar comes first, even if the taste profile isn't loaded yet.
  if (wines?.length === 0) return 'firstWine';
  // Undefined also means that nothing is left to suggest: with wines and a completion of 100 there
  // is no invitation.
  return wines && taste && completion < 100 ? 'taste' : undefined;
}
