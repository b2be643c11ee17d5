import type { Hob } from './Hob';
import { cooksWithProbe, type HobProgram } from './HobProgram';
import { isBusy, isOn, type ZoneStatus } from './zoneStatus';

export interface CoilNeeds {
  hasProbeSelected?: boolean;
  isSensorCoilOptionSelected?: boolean;
}

export const needsOf = (program: HobProgram | undefined): CoilNeeds => ({
  hasProbeSelected: cooksWithProbe(program),
  isSensorCoilOptionSelected: isOn(program?.parameters.sensorAlgoId),
});

const lacks = (values: readonly string[] | null | undefined, zone: number) => !!values && !isOn(values[zone - 1]);

/** The text key of why a program can't be started on this coil. */
export function coilObstacle(hob: Hob, status: ZoneStatus, needs: CoilNeeds) {
  const obstacles = {
    FAULTY: isOn(status.error),
    BUSY: isBusy(status),
    NO_PROBE: needs.hasProbeSelected && lacks(hob.probeValues, status.zone),
    NO_SENSOR: needs.isSensorCoilOptionSelected && lacks(hob.sensorValues, status.zone),
  };
  const [name] = Object.entries(obstacles).find(([, stands]) => stands) ?? [];
  return name && `IH.OBSTACLES.${name}`;
}

/** The text key that asks for a coil, or tells that there is none to choose. */
export const coilQuestion = (hob: Hob, coils: readonly ZoneStatus[], needs: CoilNeeds) =>
  coils.some((status) => !coilObstacle(hob, status, needs)) ? 'IH.COMMON.COIL_DESC' : 'IH.OBSTACLES.NONE_FREE';
