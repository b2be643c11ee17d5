import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { garmentWeights } from '@/services/clients/garmentWeights';
import { garmentsOf } from '../model/Garment';
import { scaleSlice } from '../state/scaleSlice';

const { actions, selectors } = scaleSlice;

/** The garments are requested only if the list is empty, as each response resets the counts to 0. */
export function useGarments() {
  const dispatch = useAppDispatch();
  const garmentList = useAppSelector(selectors.getGarmentsVirtualScaleWidget);
  const isLoading = useAppSelector(selectors.isGarmentVirtualScaleLoading) ?? true;
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const areKnown = garmentList.length > 0;

  const ask = useCallback(() => {
    // The demo uses local data instead of a request.
    if (isDemoMode) dispatch(actions.setGarmentsVirtualScale(garmentsOf(garmentWeights)));
    else dispatch(actions.retrieveGarmentsVirtualScale());
  }, [dispatch, isDemoMode]);
  useEffect(() => {
    if (!areKnown) ask();
  }, [areKnown, ask]);

  const unknown = isLoading ? 'loading' : 'failed';
  return { garmentList, status: areKnown ? undefined : unknown, retry: ask } as const;
}
