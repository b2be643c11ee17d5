import { MqttService } from '@/appliances/live/MqttService';

/** Requests a live stream of pictures from a camera, for `time` seconds. */
export function sendManualCommandCEW(macAddress: string, options?: { time?: number }) {
  if (macAddress) MqttService.getInstance().sendCommandCEW({ macAddress, parameters: { time: options?.time } });
}

export function sendCommandTolvitasteSingleClassification(cewMacAddress: string) {
  if (cewMacAddress) MqttService.getInstance().sendCommandSingleClassification({ cewMacAddress });
}
