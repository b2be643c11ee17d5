import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { usePageStatus } from '@/screens/home/components/usePageStatus';
import { garmentsSlice } from '../state/garmentsSlice';

const { actions, selectors } = garmentsSlice;

/** Reads the wardrobe anew. `status` is for a page that has nothing to show meanwhile. */
export function useWardrobe() {
  const dispatch = useAppDispatch();
  const status = usePageStatus(useAppSelector((state) => selectors.getProgress(state, 'list')));
  const onRetry = useCallback(() => void dispatch(actions.retrieveLabelInventoryList()), [dispatch]);
  useEffect(onRetry, [onRetry]);
  return { status, onRetry };
}
