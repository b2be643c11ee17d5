import { useEffect, useEffectEvent } from 'react';
import { useForeground } from '@/app/core/useForeground';
import { useIsOffline } from './useIsOffline';

/**
 * Sends a request when the page opens, for another subject, and when the app returns to the foreground or online: a page
 * may stay open for days.
 */
export function useKeptFresh(ask: () => void, subject?: string) {
  const isOffline = useIsOffline();
  const askNow = useEffectEvent(ask);
  // Also sent while offline: a phone can take a network for useless that does reach the cloud.
  useEffect(() => {
    askNow();
  }, [subject, isOffline]);
  useForeground(ask);
}
