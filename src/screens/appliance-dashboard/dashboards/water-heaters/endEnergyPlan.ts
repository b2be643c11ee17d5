/*
 * Looks up a heater and its energy plan in the store and has the options built that switch the
 * plan off, which are then dispatched through `endPlan`.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { endPlan } from '@/scheduling/smart-energy/endPlan';
import { setSmartGridOptionsFunction } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { ProviderType } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';

/** Switches off a heater's energy plan. If the request fails, the dashboard shows an error. */
export const endEnergyPlan =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const plan = configSlice.selectors.getSmartGridPlan(getState(), macAddress);
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    // Callers needn't check for a plan first: without one, or without the heater, nothing is sent.
    if (!plan || !heater) return;
    // A plan that names no provider is treated as one of `EDISON`.
    const provider = plan.provider ?? ProviderType.EDISON;
    setSmartGridOptionsFunction((next) => dispatch(endPlan(next)), heater, plan, {}, provider, false);
  };
