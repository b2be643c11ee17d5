import { useEffectEvent, useLayoutEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';

interface Asked {
  /** What the store holds is the answer to this question, not to a former one. */
  isThere: boolean;
  isLoading: boolean;
  ask: () => void;
}

/** For a request that leaves only a loader behind: asks while the answer is missing, and gives the page's status. */
export function useAsked({ isThere, isLoading, ask }: Asked): { status?: PageStatusName; onRetry: () => void } {
  const trouble = useTrouble();
  const askNow = useEffectEvent(ask);
  // Before the first paint, which would tell of a failure.
  useLayoutEffect(() => {
    if (!isThere) askNow();
  }, [isThere]);
  return { status: isThere ? undefined : isLoading ? 'loading' : trouble, onRetry: ask };
}
