import { useCallback, useEffect } from 'react';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { garmentsSlice } from '../state/garmentsSlice';

const { actions, selectors } = garmentsSlice;

/** Reloads the wardrobe. `status` is for a page that has nothing to show until then. */
export function useWardrobe() {
  const dispatch = useAppDispatch();
  const status = pageStatusOf(useAppSelector((state) => selectors.getProgress(state, 'list')));
  const onRetry = useCallback(() => void dispatch(actions.retrieveLabelInventoryList()), [dispatch]);
  useEffect(onRetry, [onRetry]);
  return { status, onRetry };
}
