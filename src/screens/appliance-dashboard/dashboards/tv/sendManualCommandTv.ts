import { logger } from '@/app/core/logger';
import type { NamedValue } from '@/appliances/model/Appliance';

/**
 * Sends a button of the remote control directly to the TV. There is no response, but the TV's next status message
 * contains the result.
 */
export function sendManualCommandTv(macAddress: string | undefined, key: NamedValue): void {
  if (!macAddress) return;
  import('@/appliances/live/MqttService').then(
    ({ MqttService }) => MqttService.getInstance().sendCommandTV({ macAddress, command: [key] }),
    (error: unknown) => logger.warn('A key could not be sent to the TV', error),
  );
}
