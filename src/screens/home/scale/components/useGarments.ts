import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { garmentWeights } from '@/services/clients/garmentWeights';
import { usePageStatus } from '../../components/usePageStatus';
import { garmentsOf } from '../model/Garment';
import { scaleSlice } from '../state/scaleSlice';

const { actions, selectors } = scaleSlice;

/** They are asked for only while none is known: every answer sets the counts back to 0. */
export function useGarments() {
  const dispatch = useAppDispatch();
  const garmentList = useAppSelector(selectors.getGarmentsVirtualScaleWidget);
  const isLoading = useAppSelector(selectors.isGarmentVirtualScaleLoading) ?? true;
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const areKnown = garmentList.length > 0;

  const ask = useCallback(() => {
    // The service doesn't answer in the demo.
    if (isDemoMode) dispatch(actions.setGarmentsVirtualScale(garmentsOf(garmentWeights)));
    else dispatch(actions.retrieveGarmentsVirtualScale());
  }, [dispatch, isDemoMode]);
  useEffect(() => {
    if (!areKnown) ask();
  }, [areKnown, ask]);

  const unknown = isLoading ? 'loading' : 'failed';
  return { garmentList, status: usePageStatus(areKnown ? 'ready' : unknown), retry: ask };
}
