import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isDwEndMode, isRemoteControlOn, isTdEndMode } from '@/appliances/model/phases/remoteControl';

/** Whether an appliance can be driven from here, and if not, why. Each has two texts: `APPLIANCE_DASHBOARD.${reach}_*`. */
export type Reach = 'REACHABLE' | 'STALE' | 'CONTENTS_ONLY' | 'OFFLINE' | 'DOOR_LOCKS' | 'REMOTE_CONTROL_OFF';

interface Circumstances {
  phase?: Phase;
  /** Of the appliance's model. */
  attributes?: unknown;
  /** The phone has no live connection: what it knows may be old. */
  isStale: boolean;
}

export function reachOf(appliance: Appliance, { phase, attributes, isStale }: Circumstances): Reach {
  if (isContentsOnly(appliance)) return 'CONTENTS_ONLY';
  if (appliance.connectionStatus?.category !== 'CONNECTED') return 'OFFLINE';
  if (isRemoteControlOn(appliance, phase, attributes)) return isStale ? 'STALE' : 'REACHABLE';
  return isDwEndMode(appliance, attributes) || isTdEndMode(phase, appliance) ? 'DOOR_LOCKS' : 'REMOTE_CONTROL_OFF';
}

/** Without a live connection a command may still get through. */
export const canDrive = (reach: Reach) => reach === 'REACHABLE' || reach === 'STALE';
