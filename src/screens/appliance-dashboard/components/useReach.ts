import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { reachOf, type Reach } from '../model/reach';

const { getActiveAppliance, getCommandsOf, getStatusOf } = appliancesSlice.selectors;

/** Whether the appliance whose dashboard is open can be driven now. */
export const useReach = (): Reach =>
  useAppSelector((state) => {
    const appliance = getActiveAppliance(state);
    if (!appliance) return 'OFFLINE';
    const { macAddress } = appliance;
    return reachOf(
      appliance,
      getStatusOf(state, macAddress),
      getCommandsOf(state, macAddress)?.applianceModel?.attributes,
    );
  });
