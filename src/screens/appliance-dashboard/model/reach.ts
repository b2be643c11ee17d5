import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { isDwEndMode, isRemoteControlOn } from '@/appliances/model/phases/remoteControl';

/** Whether an appliance can be driven from here, and if not, why. Each has two texts: `APPLIANCE_DASHBOARD.${reach}_*`. */
export type Reach = 'REACHABLE' | 'CONTENTS_ONLY' | 'OFFLINE' | 'DOOR_LOCKS' | 'REMOTE_CONTROL_OFF';

export function reachOf(appliance: Appliance, phase?: string, attributes?: unknown): Reach {
  if (isContentsOnly(appliance)) return 'CONTENTS_ONLY';
  if (appliance.connectionStatus?.category !== 'CONNECTED') return 'OFFLINE';
  if (isRemoteControlOn(appliance, phase, attributes)) return 'REACHABLE';
  return isDwEndMode(appliance, attributes) ? 'DOOR_LOCKS' : 'REMOTE_CONTROL_OFF';
}
