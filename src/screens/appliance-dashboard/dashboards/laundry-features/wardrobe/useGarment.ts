import { useCallback, useEffect, useState } from 'react';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { garmentsSlice } from '../state/garmentsSlice';

const { actions, selectors } = garmentsSlice;

/** Returns a garment by its id. It's requested if it isn't in the store, for example after a link was opened. */
export function useGarment(id: string) {
  const dispatch = useAppDispatch();
  const garment = useAppSelector((state) => selectors.getLabelInventoryItemDetails(state, id));
  const status = pageStatusOf(useAppSelector((state) => selectors.getProgress(state, 'garment')));
  const [wasMissing] = useState(!garment);
  const onRetry = useCallback(() => void dispatch(actions.retrieveLabelInventoryItemDetails(id)), [dispatch, id]);
  useEffect(() => {
    if (wasMissing) onRetry();
  }, [wasMissing, onRetry]);
  return { garment, waiting: { status: status ?? 'loading', onRetry } };
}
