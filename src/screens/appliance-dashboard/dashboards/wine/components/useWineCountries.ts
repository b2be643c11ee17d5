import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { wineCellarSlice } from '../state/wineCellarSlice';

/** The countries with their names. They are only requested if no other page has done so yet. */
export function useWineCountries() {
  const dispatch = useAppDispatch();
  const { countryOrigin } = useAppSelector(wineCellarSlice.selectors.getStaticData);
  const isKnown = countryOrigin !== undefined;
  useEffect(() => {
    if (!isKnown) dispatch(wineCellarSlice.actions.retrieveAllStaticData());
  }, [dispatch, isKnown]);
  return countryOrigin;
}
