import { useEffect, useState } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';

const PATIENCE_MS = 10_000;

/** The status of a page about a zone. The zones come with the dashboard's other data, which tell of no failure. */
export function useZonePage(isThere: boolean): { status?: PageStatusName; onRetry: () => void } {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const trouble = useTrouble();
  const [hasWaited, setHasWaited] = useState(false);
  const isWaiting = !isThere && !hasWaited;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setHasWaited(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  function onRetry() {
    setHasWaited(false);
    dispatch(appliancesSlice.actions.initApplianceDashboard({ macAddress, allowedMapProgramsList: true }));
  }
  return { status: isThere ? undefined : isWaiting ? 'loading' : trouble, onRetry };
}
