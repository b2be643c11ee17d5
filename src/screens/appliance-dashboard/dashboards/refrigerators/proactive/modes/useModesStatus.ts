import { useEffectEvent, useLayoutEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { SECTION_NAME } from '../model/modes';
import { modeRows } from './modeRows';

const { selectors } = refrigeratorSlice;

/** Requests the modes, again when the network is back, and returns the page's status. */
export function useModesStatus(...modes: SECTION_NAME[]) {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const progress = useAppSelector((state) => {
    const reads = modes.map((mode) => selectors.getModeRead(state, mode) ?? 'waiting');
    return reads.includes('waiting') ? 'loading' : reads.includes('failed') ? 'failed' : undefined;
  });
  const onRetry = () => modes.forEach((mode) => dispatch(modeRows[mode].read));
  const read = useEffectEvent(onRetry);
  // A layout effect also runs when the page is back from below another refrigerator's: the store only has one's modes.
  useLayoutEffect(() => {
    if (!isOffline) read();
  }, [isOffline]);
  return { status: progress && isOffline ? 'offline' : progress, onRetry } as const;
}
