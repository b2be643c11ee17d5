/*
 * Compares the network state with the previous one, kept in a ref, and calls back only on a change
 * from offline to online, so not on mounting.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOffline } from './useIsOffline';

/** Calls `onReturn` each time the network is back. */
export function useBackOnline(onReturn: () => void) {
  const isOffline = useIsOffline();
  const wasOffline = useRef(isOffline);
  const callBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (wasOffline.current && !isOffline) callBack();
    wasOffline.current = isOffline;
  }, [isOffline]);
}
