import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from './state/programsSlice';

/** The last command that went out to the open appliance. */
export const useActiveApplianceLastCommandsSent = () =>
  useAppSelector((state) => {
    const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
    return macAddress ? programsSlice.selectors.getLastCommandsSent(state)[macAddress] : undefined;
  });
