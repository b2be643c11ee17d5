import { useEffect, useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import {
  getEcoDelayStartConfiguration,
  washingSlice,
} from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';

/** The active appliance's configuration, and the page's status while it isn't loaded. */
export function useEcoDelayConfig() {
  const dispatch = useAppDispatch();
  const ecoDelayConfig = useAppSelector(getEcoDelayStartConfiguration);
  const isLoading = useLoader('getEcoDelayStart');
  const isOffline = useIsOffline();
  const [wasAsked, setWasAsked] = useState(false);
  if (isLoading && !wasAsked) setWasAsked(true);

  const isMissing = !ecoDelayConfig;
  useEffect(() => {
    if (isMissing) dispatch(washingSlice.actions.getEcoDelayStart());
  }, [dispatch, isMissing, isOffline]);

  const withoutConfig: PageFrameProps = {
    status: isOffline ? 'offline' : wasAsked && !isLoading ? 'failed' : 'loading',
    onRetry: () => dispatch(washingSlice.actions.getEcoDelayStart()),
  };
  return { ecoDelayConfig, withoutConfig };
}
