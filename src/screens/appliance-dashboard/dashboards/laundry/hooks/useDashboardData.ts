import { useEffect, useLayoutEffect } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { runWhenIdle } from '@/app/core/whenIdle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getHasTariff } from '../../energy/state/getHasTariff';
import { initWashingDashboardThunk } from '../laundryThunks';
import type { DashboardFacts } from '../state/dashboardFacts';

/** Loads the data that the dashboard's frame doesn't load: maintenance, and the energy provider's plan. */
export function useDashboardData({ macAddress, unit, providerName: provider, applianceType }: DashboardFacts) {
  const dispatch = useAppDispatch();
  const wantsTariff = useAppSelector(
    (state) => applianceType === 'TD' && getHasTariff(state) && !demoSlice.selectors.getIsDemoMode(state),
  );
  // A layout effect also runs when the dashboard is back from below another appliance's page.
  useLayoutEffect(
    () => runWhenIdle(() => dispatch(initWashingDashboardThunk(macAddress))),
    [dispatch, macAddress, unit],
  );
  useEffect(() => {
    if (provider) dispatch(configSlice.actions.retrieveSmartGridOptions({ macAddress, provider }));
  }, [dispatch, macAddress, provider]);
  // A start suggests cheap hours by the day's prices.
  useKeptFresh(() => wantsTariff && dispatch(configSlice.actions.retrieveEnergyTariff()), String(wantsTariff));
}
