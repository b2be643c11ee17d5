import { OFF } from './parameters';

/** In the order of display. `index` is the value of `machMode`. */
export const runningModes = {
  auto: { index: '2', title: 'AP.RUNNING_MODE.AUTO', description: 'AP.RUNNING_MODE.AUTO_DESCRIPTION' },
  max: { index: '4', title: 'AP.RUNNING_MODE.MAX', description: 'AP.RUNNING_MODE.MAX_DESCRIPTION' },
  sleep: { index: '1', title: 'AP.RUNNING_MODE.SLEEP', description: 'AP.RUNNING_MODE.SLEEP_DESCRIPTION' },
} as const;

export type RunningMode = keyof typeof runningModes;

export type ModeLook = 'active' | 'available' | 'inactive';

export interface ModeFacts {
  machMode: string | undefined;
  onOffStatus: string | undefined;
  isConnected: boolean;
  /** The mode that was selected, but isn't confirmed by the appliance yet. */
  pendingMode: string | undefined;
}

export function modeLookOf(
  mode: RunningMode,
  { machMode, onOffStatus, isConnected, pendingMode }: ModeFacts,
): ModeLook {
  if (onOffStatus === OFF || !isConnected || (pendingMode && pendingMode !== machMode)) return 'inactive';
  return runningModes[mode].index === machMode ? 'active' : 'available';
}
