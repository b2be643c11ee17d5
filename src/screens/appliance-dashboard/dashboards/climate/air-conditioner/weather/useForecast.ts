import { useEffect, useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

/** The store has no status for a failed request, so it counts as failed after this time. */
const PATIENCE_MS = 8000;

/** The forecast for a unit's location, or the request's status while there is none. */
export function useForecast(macAddress: string) {
  const dispatch = useAppDispatch();
  const forecast = useAppSelector((state) => utilsSlice.selectors.forecast(state)[macAddress]);
  const isOffline = useIsOffline();
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    dispatch(utilsSlice.actions.retrieveWeatherForecast(macAddress));
    const timer = setTimeout(() => setFailedAttempt(attempt), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [dispatch, macAddress, attempt, isOffline]);

  const entries = Array.isArray(forecast?.list) ? forecast.list.filter((entry) => entry?.main) : [];
  const awaited = isOffline ? 'offline' : failedAttempt === attempt ? 'failed' : 'loading';
  return {
    city: forecast?.city,
    entries,
    status: entries.length > 0 ? undefined : forecast ? 'empty' : awaited,
    retry: () => setAttempt(attempt + 1),
  } as const;
}
