import { useEffect, useState } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useTrouble } from './useTrouble';

const PATIENCE_MS = 10_000;

/** The page's status for a request without a loader or error in the store: it counts as failed after a timeout. */
export function useAwaited(isThere: boolean, ask: () => void): { status?: PageStatusName; onRetry: () => void } {
  const trouble = useTrouble();
  const [hasWaited, setHasWaited] = useState(false);
  const isWaiting = !isThere && !hasWaited;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setHasWaited(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const missing = isWaiting && trouble !== 'offline' ? 'loading' : trouble;
  return {
    status: isThere ? undefined : missing,
    onRetry() {
      setHasWaited(false);
      ask();
    },
  };
}
