import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { hoodSlice } from '../state/hoodSlice';

const { actions, selectors } = hoodSlice;

/**
 * Detects the end of the delay, even if the dashboard was closed meanwhile. After a cancellation there are still
 * minutes left.
 */
export function useRunOut() {
  const dispatch = useAppDispatch();
  const isAwaited = useAppSelector(selectors.getIsDelayAwaited);
  const isRunning = useParameter('delayTimeStatus') === '1';
  const hasNoneLeft = useParameter('delayTime') === '0';

  useEffect(() => {
    if (isRunning === isAwaited) return;
    dispatch(isRunning ? actions.beginDelay() : actions.endDelay());
    if (!isRunning && hasNoneLeft) dispatch(actions.storeTimerIsOver(true));
  }, [dispatch, hasNoneLeft, isAwaited, isRunning]);
}
