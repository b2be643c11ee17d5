import { ApplianceConnectionState } from '../model/Appliance';
import { useFromAppliance } from './useFromAppliance';
import { useParameter } from './useParameter';

export const isApplianceUnavailable = (isRemoteControlOff: boolean, isDisconnected: boolean) =>
  isRemoteControlOff || isDisconnected;

/** Whether the open appliance says that it can't be driven. One that says nothing can. */
export function useApplianceStatus() {
  const connectionStatus = useFromAppliance((appliance) => appliance?.connectionStatus?.category);
  const remoteControl = useParameter('remoteCtrValid');
  return {
    isApplianceUnavailable: isApplianceUnavailable(
      remoteControl === '0',
      connectionStatus === ApplianceConnectionState.DISCONNECTED,
    ),
    connectionStatus,
  };
}
