import type { RefrigeratorCommandType } from '../model/RefrigeratorCommandType';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { activeModeOf, modeChoicesOf } from '../model/zoneModes';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

/** The modes that a zone can be set to, and the one that it's in. */
export function useTarNixModes(zone: RefrigeratorZone, drawer?: RefrigeratorCommandType) {
  const status = useRefrigeratorStatus();
  return { modes: modeChoicesOf(status, zone, drawer), selectedMode: activeModeOf(status, zone).commandType };
}
