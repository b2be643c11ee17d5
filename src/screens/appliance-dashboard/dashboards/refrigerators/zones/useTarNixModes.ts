/*
 * Reads the mode choices and the active mode from one status. The optional drawer affects only the
 * choices, while the active mode depends on the zone alone.
 */
import type { RefrigeratorCommandType } from '../model/RefrigeratorCommandType';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { activeModeOf, modeChoicesOf } from '../model/zoneModes';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

/** The modes that a zone supports, and the active one. */
export function useTarNixModes(zone: RefrigeratorZone, drawer?: RefrigeratorCommandType) {
  const status = useRefrigeratorStatus();
  return { modes: modeChoicesOf(status, zone, drawer), selectedMode: activeModeOf(status, zone).commandType };
}
