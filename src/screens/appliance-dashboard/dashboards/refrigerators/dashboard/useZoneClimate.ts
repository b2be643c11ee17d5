/*
 * Combines the active appliance's status, its error state and its reported values into what a
 * zone's display needs. The zone selects a temperature parameter, which leads both to the measured
 * value and to the set one. A direction results only from comparing the two while the appliance is
 * working and no mode runs in the zone.
 */
import { numberOf } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { parameterOf } from '@/appliances/model/parameterOf';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import type { Reach } from '../../../model/reach';
import { measuredOf } from '../model/getTempSel';
import { temperatureParameterOf } from '../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { runningSwitchesOf } from '../model/zoneModes';
import { useFreezerHasError } from '../zones/useFreezerHasError';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';

/**
 * Any other reach has no entry, so the error state decides between 'faulty' and 'working'. This
 * includes STALE, which is reported separately as `isStale`.
 */
const states: Partial<Record<Reach, ApplianceState>> = { CONTENTS_ONLY: 'idle', OFFLINE: 'offline' };

function directionOf(measured: number | undefined, set: number | undefined) {
  // Compared with undefined because 0 is a valid temperature. Equal values have no direction
  // either.
  if (measured === undefined || set === undefined || measured === set) return undefined;
  // Measured 6 with 4 set gives 'decreasing'; measured -20 with -18 set gives 'increasing'.
  return measured < set ? 'increasing' : 'decreasing';
}

/**
 * The active appliance's state, a zone's temperature, and whether it's rising or falling. The latter is left out if a
 * mode controls it.
 */
export function useZoneClimate(zone: RefrigeratorZone, reach: Reach) {
  const status = useRefrigeratorStatus();
  const hasError = useFreezerHasError();
  const parameter = temperatureParameterOf(status, zone);
  const measured = useFromAppliance((appliance) =>
    numberOf(parameterOf(appliance?.lastShadow?.parameters, measuredOf(parameter))?.parNewVal),
  );
  const state: ApplianceState = states[reach] ?? (hasError ? 'faulty' : 'working');
  // A running mode may aim at another temperature than the set one, so the comparison would
  // mislead.
  const followsSetting = state === 'working' && runningSwitchesOf(status, [zone]).length === 0;
  return {
    state,
    isStale: reach === 'STALE',
    measured,
    direction: followsSetting ? directionOf(measured, numberOf(status.values[parameter])) : undefined,
  } as const;
}
