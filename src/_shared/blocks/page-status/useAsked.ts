import { useEffectEvent, useLayoutEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useKeptFresh } from './useKeptFresh';

interface Asked {
  /** The store has the response to this request, not to an earlier one. */
  isThere: boolean;
  isLoading: boolean;
  ask: () => void;
  /**
   * For data that also changes elsewhere. It's shown at once, kept fresh, and read again when this value changes.
   */
  renewWith?: string | true;
}

/** Sends a request if its data is missing, and returns the page's status. For requests that only have a loader. */
export function useAsked(asked: Asked): { status?: PageStatusName; onRetry: () => void } {
  const { isThere, isLoading, ask, renewWith } = asked;
  const askNow = useEffectEvent(ask);
  // A layout effect, so that the loader is on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => {
    if (!isThere) askNow();
  }, [isThere]);

  useKeptFresh(() => {
    if (isThere && renewWith !== undefined) ask();
  }, String(renewWith));

  return { status: isThere ? undefined : isLoading ? 'loading' : 'failed', onRetry: ask };
}
