import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { ovenCameraSlice } from '../state/ovenCameraSlice';

const { actions, selectors } = ovenCameraSlice;

/** The dishes that the camera can recognize. Requested once per page if they aren't in the store, or with `afresh`. */
export function useClusters({ afresh = false } = {}) {
  const dispatch = useAppDispatch();
  const clusters = useAppSelector(selectors.getTolvitasteClusters);
  const ask = useEffectEvent(() => (afresh || !clusters) && dispatch(actions.retrieveTolvitasteClusters()));
  useEffect(() => void ask(), []);
  return clusters;
}
