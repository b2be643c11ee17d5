import { useCallback, useEffect } from 'react';
import { usePageStatus } from '@/_shared/blocks/page-status/usePageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { garmentsSlice } from '../state/garmentsSlice';

const { actions, selectors } = garmentsSlice;

/** Reloads the wardrobe. `status` is for a page that has nothing to show until then. */
export function useWardrobe() {
  const dispatch = useAppDispatch();
  const status = usePageStatus(useAppSelector((state) => selectors.getProgress(state, 'list')));
  const onRetry = useCallback(() => void dispatch(actions.retrieveLabelInventoryList()), [dispatch]);
  useEffect(onRetry, [onRetry]);
  return { status, onRetry };
}
