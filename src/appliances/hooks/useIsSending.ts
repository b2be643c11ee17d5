import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';

/** Whether a command to this appliance is in progress. Those to other appliances don't count. */
export function useIsSending(named?: string) {
  const macAddress = useMacAddress(named);
  return useAppSelector((state) => appliancesSlice.selectors.getCommandUnderWayOf(state, macAddress) !== undefined);
}
