import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isDwEndMode, isRemoteControlOn, isTdEndMode } from '@/appliances/model/phases/remoteControl';

/** Whether an appliance can be controlled, and if not, why. Its texts are `APPLIANCE_DASHBOARD.${reach}_*`. */
export type Reach = 'REACHABLE' | 'STALE' | 'CONTENTS_ONLY' | 'OFFLINE' | 'DOOR_LOCKS' | 'REMOTE_CONTROL_OFF';

interface Circumstances {
  phase?: Phase;
  /** Of the appliance's model. */
  attributes?: unknown;
  /** The app has no live connection, so its data may be outdated. */
  isStale: boolean;
}

export function reachOf(appliance: Appliance, { phase, attributes, isStale }: Circumstances): Reach {
  if (isContentsOnly(appliance)) return 'CONTENTS_ONLY';
  if (appliance.connectionStatus?.category !== 'CONNECTED') return 'OFFLINE';
  if (isRemoteControlOn(appliance, phase, attributes)) return isStale ? 'STALE' : 'REACHABLE';
  return isDwEndMode(appliance, attributes) || isTdEndMode(phase, appliance) ? 'DOOR_LOCKS' : 'REMOTE_CONTROL_OFF';
}

/** Also true without a live connection (STALE), as a command may still succeed. */
export const canDrive = (reach: Reach) => reach === 'REACHABLE' || reach === 'STALE';
