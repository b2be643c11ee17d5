import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { isInverter } from '@/appliances/model/ApplianceType';
import { isConnected } from '@/appliances/model/isConnected';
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
  const takesNoCommands = isInverter(appliance.applianceTypeName);
  // Without a live connection, it isn't the inverter's fault that its values are old.
  if (isStale && takesNoCommands) return 'STALE';
  if (!isConnected(appliance)) return 'OFFLINE';
  if (takesNoCommands || isRemoteControlOn(appliance, phase, attributes)) return isStale ? 'STALE' : 'REACHABLE';
  return isDwEndMode(appliance, attributes) || isTdEndMode(phase, appliance) ? 'DOOR_LOCKS' : 'REMOTE_CONTROL_OFF';
}

/** Also true without a live connection (STALE), as a command may still succeed. */
export const canDrive = (reach: Reach) => reach === 'REACHABLE' || reach === 'STALE';
