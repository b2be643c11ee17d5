import type { Appliance, ApplianceConnectionState } from '@/appliances/model/Appliance';
import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { unitValue } from '@/appliances/model/laundryStatus';
import type { Phase } from '@/appliances/model/phases/Phase';

/** In the demo `connectionStatus` may be a plain string instead of a record. */
export const isApplianceConnected = (status: Appliance['connectionStatus'] | ApplianceConnectionState) =>
  (typeof status === 'string' ? status : status?.category) === 'CONNECTED';

/**
 * Whether the appliance would accept a start. After a program, dryers and dishwashers with a lock need their door
 * opened first.
 */
export function isRcOn(appliance: Appliance, phase: Phase | undefined, modelAttributes?: unknown) {
  const { applianceTypeName: type, connectionStatus } = appliance;
  if (!isApplianceConnected(connectionStatus) || !Number(unitValue(appliance, 'remoteCtrValid'))) return false;
  const locks = type === 'TD' || (type === 'DW' && !!Number(mapApplianceAttributes(modelAttributes).endOfCycleLock));
  return !(locks && phase === 'END_MODE');
}
