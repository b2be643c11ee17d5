import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { demoSlice } from '@/appliances/state/demoSlice';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getPreferences } from '../state/wineSelectors';

/** What is stored of the person's taste for the open cellar; nothing until it has come. */
export function useTaste() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const profile = useAppSelector(getPreferences);
  // The demo keeps its answers only here, and a question would get the first one again.
  const isKept = useAppSelector((state) => demoSlice.selectors.getIsDemoMode(state) && !!getPreferences(state));
  useEffect(() => {
    if (macAddress && !isKept) dispatch(wineCellarSlice.actions.retrievePreferences());
  }, [dispatch, macAddress, isKept]);
  return profile;
}
