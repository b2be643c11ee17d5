import { useAppSelector } from '@/app/core/hooks';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** The open appliance's receipt: undefined until it has come, null if there is none. */
export const useVirtualWallet = () =>
  useAppSelector((state) => {
    const macAddress = appliancesSlice.selectors.getActiveAppliance(state)?.macAddress;
    return macAddress ? widgetsSlice.selectors.getVirtualWallet(state)[macAddress] : null;
  });
