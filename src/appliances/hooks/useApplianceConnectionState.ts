import { useAppSelector } from '@/app/core/hooks';
import { ApplianceConnectionState } from '../model/Appliance';
import {
  getActiveApplianceConnectionStatusCategory,
  getActiveApplianceLastShadowParameters,
} from '../state/activeAppliance';

/** Whether the open appliance is connected. One that has never said so isn't. */
export function useApplianceConnectionState() {
  const category = useAppSelector(getActiveApplianceConnectionStatusCategory);
  return {
    isConnected: category === ApplianceConnectionState.CONNECTED,
    isDisconnected: !category || category === ApplianceConnectionState.DISCONNECTED,
  };
}

/** Whether a probe is plugged into the open oven. */
export function useApplianceProbeConnectionState() {
  const isConnected = useAppSelector((state) => {
    const parameters = getActiveApplianceLastShadowParameters(state) ?? {};
    return ([1, 2] as const).some((probe) => Number(parameters[`tempEmployedProbe${probe}`]?.parNewVal) > 0);
  });
  return { isConnected, isDisconnected: !isConnected };
}
