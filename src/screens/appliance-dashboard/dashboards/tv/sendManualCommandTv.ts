import { logger } from '@/app/core/logger';
import type { NamedValue } from '@/appliances/model/Appliance';

/** Sends a key of the remote control straight to the TV. What it has done shows in its next status message. */
export function sendManualCommandTv(macAddress: string | undefined, key: NamedValue): void {
  if (!macAddress) return;
  import('@/appliances/live/MqttService').then(
    ({ MqttService }) => MqttService.getInstance().sendCommandTV({ macAddress, command: [key] }),
    (error: unknown) => logger.warn('A key could not be sent to the TV', error),
  );
}
