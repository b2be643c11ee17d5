import { useAppSelector } from '@/app/core/hooks';
import { ApplianceConnectionState } from '../model/Appliance';
import { getActiveApplianceConnectionStatusCategory } from '../state/activeAppliance';

/** Whether the open appliance is connected. False until it has reported that. */
export function useApplianceConnectionState() {
  const category = useAppSelector(getActiveApplianceConnectionStatusCategory);
  return {
    isConnected: category === ApplianceConnectionState.CONNECTED,
    isDisconnected: !category || category === ApplianceConnectionState.DISCONNECTED,
  };
}
