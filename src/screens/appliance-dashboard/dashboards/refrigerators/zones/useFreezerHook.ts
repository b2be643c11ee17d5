/*
 * Joins the mode choices of a freezer zone with its temperature range, both derived from the same
 * memoized status, so that one settings screen can show them together.
 */
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { freezerTemperatures } from '../model/zoneTemperatures';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';
import { useTarNixModes } from './useTarNixModes';

/** The settings for a zone of a freezer. */
export function useFreezerHook(zone: RefrigeratorZone) {
  const status = useRefrigeratorStatus();
  return {
    ...useTarNixModes(zone),
    isLowerZone: zone === 'lower',
    isPremium: status.isPremium,
    temperatureValues: freezerTemperatures(status, zone),
  };
}
