/*
 * Reads a unit's forecast from the store and requests it through useAwaited and useKeptFresh,
 * which share the same ask function.
 */
import { useAwaited } from '@/_shared/blocks/page-status/useAwaited';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions, selectors } = utilsSlice;

/** The forecast for a unit's location, or the request's status while there is none. */
export function useForecast(macAddress: string) {
  const dispatch = useAppDispatch();
  const forecast = useAppSelector((state) => selectors.forecast(state)[macAddress]);
  const ask = () => void dispatch(actions.retrieveWeatherForecast(macAddress));
  const { status, onRetry } = useAwaited(!!forecast, ask);
  useKeptFresh(ask, macAddress);

  // An answer without a list gives no entries, and an entry without main is dropped, because the
  // weather page reads main.humidity without a check. If nothing remains, the status becomes
  // 'empty' unless useAwaited reports one of its own.
  const entries = Array.isArray(forecast?.list) ? forecast.list.filter((entry) => entry?.main) : [];
  return {
    city: forecast?.city,
    entries,
    status: status ?? (entries.length > 0 ? undefined : 'empty'),
    retry: onRetry,
  } as const;
}
