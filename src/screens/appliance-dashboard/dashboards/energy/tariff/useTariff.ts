/*
 * Requests the tariff, keeps it fresh and returns either usable prices or a status with a retry.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Reloads the day's prices. Returns the page's status until they are loaded. */
export function useTariff() {
  const dispatch = useAppDispatch();
  // Before the first request `loading` may be unset, which has to appear as loading and not as a
  // failure.
  const { energyTariff, loading = true } = useAppSelector(selectors.getSmartTariffOptions);
  const ask = () => void dispatch(actions.retrieveEnergyTariff());
  useKeptFresh(ask);
  // An empty list counts as no tariff.
  return {
    tariff: Array.isArray(energyTariff) && energyTariff.length > 0 ? energyTariff : undefined,
    withoutTariff: { status: loading ? 'loading' : 'failed', onRetry: ask },
  } as const;
}
