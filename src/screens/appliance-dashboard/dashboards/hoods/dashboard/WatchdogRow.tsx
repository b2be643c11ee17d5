/*
 * Connects the watchdog's switch to the store, which holds the value that the locks and the header
 * also use.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { hoodSlice } from '../state/hoodSlice';
import { HoodControlWatchdog } from './HoodControlWatchdog';
import type { Lock } from './useHoodLocks';

const { actions, selectors } = hoodSlice;

export function WatchdogRow(lock: Lock) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(selectors.getWatchdog);
  const reported = useParameter('fromWatchdog');
  const { value: wish, state } = useSetting('fromWatchdog');
  // While a change is waiting the switch shows the wish, then the stored value again.
  const watchdog = state === 'waiting' ? wish === '1' : known;

  // Copies the hood's report into the store. An unreported parameter is skipped, so it doesn't
  // count as off.
  useEffect(() => {
    if (reported !== undefined) dispatch(actions.setWatchdogAction(reported === '1'));
  }, [dispatch, reported]);

  const manageWatchdog = () => dispatch(actions.switchWatchdog(!watchdog));
  return <HoodControlWatchdog {...lock} watchdog={watchdog} state={state} manageWatchdog={manageWatchdog} />;
}
