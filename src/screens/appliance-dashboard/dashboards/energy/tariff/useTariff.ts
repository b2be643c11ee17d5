import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** The prices of the day, read anew, and for a page what to show while there are none. */
export function useTariff() {
  const dispatch = useAppDispatch();
  const { energyTariff, loading = true } = useAppSelector(selectors.getSmartTariffOptions);
  const trouble = useTrouble();
  useEffect(() => void dispatch(actions.retrieveEnergyTariff()), [dispatch]);
  return {
    tariff: Array.isArray(energyTariff) && energyTariff.length > 0 ? energyTariff : undefined,
    withoutTariff: { status: loading ? 'loading' : trouble, onRetry: () => dispatch(actions.retrieveEnergyTariff()) },
  } as const;
}
