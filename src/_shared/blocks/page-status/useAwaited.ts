import { useEffect, useState } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useBackOnline } from './useBackOnline';
import { useIsOffline } from './useIsOffline';

const PATIENCE_MS = 10_000;

/**
 * The page's status for a request without a loader or error in the store: it counts as failed after a timeout. When the
 * network is back, the request is sent again.
 */
export function useAwaited(isThere: boolean, ask: () => void): { status?: PageStatusName; onRetry: () => void } {
  const isOffline = useIsOffline();
  const [hasWaited, setHasWaited] = useState(false);
  const isWaiting = !isThere && !isOffline && !hasWaited;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setHasWaited(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  function onRetry() {
    setHasWaited(false);
    ask();
  }
  useBackOnline(() => !isThere && onRetry());

  return { status: isThere ? undefined : isWaiting ? 'loading' : 'failed', onRetry };
}
