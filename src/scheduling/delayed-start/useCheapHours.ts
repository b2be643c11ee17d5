/*
 * Chooses between two sources of cheap hours. Schedules in the route win, but only if both days
 * are there. The tariff is requested only for a smart tariff start, and the result is undefined
 * until it arrives in the store.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { ecoHours, tariffHours, type CheapHours } from './model/cheapHours';
import type { DelayedStartParams } from './model/routes';

/** The cheap hours from the route's parameters, or else from the tariff once it's loaded. */
export function useCheapHours(params: DelayedStartParams, now: number): CheapHours | undefined {
  const { smartTariffStart, todaySchedule, tomorrowSchedule } = params;
  const dispatch = useAppDispatch();
  const tariff = useAppSelector((state) => configSlice.selectors.getSmartTariffOptions(state).energyTariff);
  // The condition is inside the callback, so that the hook itself runs on each render.
  useKeptFresh(() => smartTariffStart && dispatch(configSlice.actions.retrieveEnergyTariff()));

  if (Array.isArray(todaySchedule) && Array.isArray(tomorrowSchedule))
    return ecoHours(todaySchedule, tomorrowSchedule, now);
  // An empty tariff counts as one that hasn't loaded.
  return smartTariffStart && Array.isArray(tariff) && tariff.length > 0 ? tariffHours(tariff, now) : undefined;
}
