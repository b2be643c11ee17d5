/*
 * Reads the eco delay configuration from the laundry state, requests it while it's missing and
 * derives what a page shows until then. The effect sends the request, the loader flag tells that
 * it's running, and `wasAsked` remembers that it ran.
 */
import { useEffect, useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import {
  getEcoDelayStartConfiguration,
  washingSlice,
} from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { hasHours } from './model/weekHours';

/** The active appliance's configuration, and the page's status while it isn't loaded. */
export function useEcoDelayConfig() {
  const dispatch = useAppDispatch();
  const ecoDelayConfig = useAppSelector(getEcoDelayStartConfiguration);
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isLoading = useLoader('getEcoDelayStart');
  const isOffline = useIsOffline();
  const [wasAsked, setWasAsked] = useState(false);
  // Set while rendering, so React renders again at once; the `!wasAsked` check keeps this from
  // looping.
  if (isLoading && !wasAsked) setWasAsked(true);

  const isMissing = !ecoDelayConfig;
  useEffect(() => {
    // `isOffline` is a dependency so that a missing configuration is requested again when the
    // connection changes.
    if (isMissing) dispatch(washingSlice.actions.getEcoDelayStart());
  }, [dispatch, isMissing, isOffline]);

  // Not while the configuration is loading: setting it up again would overwrite an existing one.
  const needsSettingUp = !isDemo && !!ecoDelayConfig && !hasHours(ecoDelayConfig.hours);
  // Offline takes precedence. Without `wasAsked`, a request that hasn't started yet would look
  // like a failed one.
  const withoutConfig: PageFrameProps = {
    status: isOffline ? 'offline' : isMissing && wasAsked && !isLoading ? 'failed' : 'loading',
    onRetry: () => dispatch(washingSlice.actions.getEcoDelayStart()),
  };
  return { ecoDelayConfig, needsSettingUp, withoutConfig };
}
