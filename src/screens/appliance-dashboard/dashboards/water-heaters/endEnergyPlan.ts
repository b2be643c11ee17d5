import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { setSmartGridOptionsFunction } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { ProviderType } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridPlan } from '../laundry/state/dashboardFacts';

const { sendSmartGridOptions } = configSlice.actions;

/** Switches off a heater's energy plan. If the request fails, the dashboard shows an error. */
export const endEnergyPlan =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const plan = getSmartGridPlan(getState(), macAddress);
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    if (!plan || !heater) return;
    const provider = plan.provider ?? ProviderType.EDISON;
    setSmartGridOptionsFunction((next) => dispatch(sendSmartGridOptions(next)), heater, plan, {}, provider, false);
  };
