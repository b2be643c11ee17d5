import { useEffectEvent, useLayoutEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useTrouble } from './useTrouble';

interface Asked {
  /** The store has the response to this request, not to an earlier one. */
  isThere: boolean;
  isLoading: boolean;
  ask: () => void;
}

/** Sends a request if its data is missing, and returns the page's status. For requests that only have a loader. */
export function useAsked({ isThere, isLoading, ask }: Asked): { status?: PageStatusName; onRetry: () => void } {
  const trouble = useTrouble();
  const askNow = useEffectEvent(ask);
  // A layout effect, so that the loader is on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => {
    if (!isThere) askNow();
  }, [isThere]);
  return { status: isThere ? undefined : isLoading ? 'loading' : trouble, onRetry: ask };
}
