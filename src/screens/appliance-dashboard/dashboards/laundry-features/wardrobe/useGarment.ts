import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { usePageStatus } from '@/screens/home/components/usePageStatus';
import { garmentsSlice } from '../state/garmentsSlice';

const { actions, selectors } = garmentsSlice;

/** The garment of a page. One that the wardrobe doesn't hold yet, as after a link, is asked for. */
export function useGarment(id: string) {
  const dispatch = useAppDispatch();
  const garment = useAppSelector((state) => selectors.getLabelInventoryItemDetails(state, id));
  const status = usePageStatus(useAppSelector((state) => selectors.getProgress(state, 'garment')));
  const [wasMissing] = useState(!garment);
  const onRetry = useCallback(() => void dispatch(actions.retrieveLabelInventoryItemDetails(id)), [dispatch, id]);
  useEffect(() => {
    if (wasMissing) onRetry();
  }, [wasMissing, onRetry]);
  return { garment, waiting: { status: status ?? 'loading', onRetry } };
}
