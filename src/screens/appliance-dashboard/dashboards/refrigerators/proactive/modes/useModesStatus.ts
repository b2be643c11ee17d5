import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { SECTION_NAME } from '../model/modes';
import { modeRows } from './modeRows';

const { selectors } = refrigeratorSlice;

/** Reads modes, anew when the network is back, and tells a page what to show meanwhile. */
export function useModesStatus(...modes: SECTION_NAME[]) {
  const dispatch = useAppDispatch();
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);
  const progress = useAppSelector((state) => {
    const reads = modes.map((mode) => selectors.getModeRead(state, mode) ?? 'waiting');
    return reads.includes('failed') ? 'failed' : reads.includes('waiting') ? 'loading' : undefined;
  });
  const onRetry = () => modes.forEach((mode) => dispatch(modeRows[mode].read));
  const read = useEffectEvent(onRetry);
  useEffect(() => {
    if (!isOffline) read();
  }, [isOffline]);
  return { status: progress && isOffline ? 'offline' : progress, onRetry } as const;
}
