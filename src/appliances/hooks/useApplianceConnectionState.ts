import { isConnected } from '../model/isConnected';
import { useFromAppliance } from './useFromAppliance';

/** Whether the open appliance is connected. False until it has reported that. */
export function useApplianceConnectionState() {
  const isOnline = useFromAppliance((appliance) => !!appliance && isConnected(appliance));
  return { isConnected: isOnline, isDisconnected: !isOnline };
}
