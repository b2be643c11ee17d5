import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useForeground } from '@/app/core/useForeground';
import { useTrouble } from './useTrouble';

interface Asked {
  /** The store has the response to this request, not to an earlier one. */
  isThere: boolean;
  isLoading: boolean;
  ask: () => void;
  /**
   * For data that also changes elsewhere. It's shown at once, and read again when the page opens, when the app returns to
   * the foreground or online, and when this value changes.
   */
  renewWith?: string | true;
}

/** Sends a request if its data is missing, and returns the page's status. For requests that only have a loader. */
export function useAsked(asked: Asked): { status?: PageStatusName; onRetry: () => void } {
  const { isThere, isLoading, ask, renewWith } = asked;
  const trouble = useTrouble();
  const askNow = useEffectEvent(ask);
  // A layout effect, so that the loader is on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => {
    if (!isThere) askNow();
  }, [isThere]);

  const renew = () => {
    if (isThere && renewWith !== undefined) ask();
  };
  const renewNow = useEffectEvent(renew);
  const isOffline = trouble === 'offline';
  // Also sent while offline: a phone can take a network for useless that does reach the cloud.
  useEffect(() => renewNow(), [renewWith, isOffline]);
  useForeground(renew);

  return { status: isThere ? undefined : isLoading ? 'loading' : trouble, onRetry: ask };
}
