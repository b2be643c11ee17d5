import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useIsOffline } from '@/screens/support/useIsOffline';
import { utilsSlice } from '@/services/state/utilsSlice';

/** The request tells nobody that it has failed: so long it has to answer. */
const PATIENCE_MS = 8000;

/** The forecast for where a unit stands, and while there is none, why. */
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
