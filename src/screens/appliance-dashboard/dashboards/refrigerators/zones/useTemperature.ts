/*
 * Finds the parameter that sets the zone's temperature, then derives from it the temperatures to
 * offer.
 */
import { temperatureParameterOf } from '../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { zoneTemperatures } from '../model/zoneTemperatures';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

export function useTemperature(zone: RefrigeratorZone) {
  const status = useRefrigeratorStatus();
  return zoneTemperatures(status, zone, temperatureParameterOf(status, zone));
}
