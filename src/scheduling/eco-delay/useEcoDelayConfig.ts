import { useEffect, useState } from 'react';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import {
  getEcoDelayStartConfiguration,
  washingSlice,
} from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { useIsOffline } from '@/screens/support/useIsOffline';

/** The open appliance's configuration, and for its page what to show while that isn't known. */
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
