import { ApplianceConnectionState } from '../model/Appliance';
import { useActiveAppliance } from './useActiveAppliance';

export const isApplianceUnavailable = (isRemoteControlOff: boolean, isDisconnected: boolean) =>
  isRemoteControlOff || isDisconnected;

/** Whether the open appliance says that it can't be driven. One that says nothing can. */
export function useApplianceStatus() {
  const { activeAppliance } = useActiveAppliance();
  const connectionStatus = activeAppliance?.connectionStatus?.category;
  return {
    isApplianceUnavailable: isApplianceUnavailable(
      activeAppliance?.lastShadow?.parameters?.remoteCtrValid?.parNewVal === '0',
      connectionStatus === ApplianceConnectionState.DISCONNECTED,
    ),
    connectionStatus,
  };
}
