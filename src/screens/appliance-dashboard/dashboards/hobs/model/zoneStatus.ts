/*
 * Reads what a hob reports about one zone and derives the zone's phase from it. `zoneStatus`
 * collects the values into a plain object, and `isBusy` and `phaseOfZone` judge that object
 * without going back to the parameters.
 */
import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { Named } from '@/appliances/model/ParameterName';
import { parameterOf } from '@/appliances/model/parameterOf';
import { isZoneOver } from '@/appliances/model/phases/hobZones';

type Stem =
  | 'onOffStatus'
  | 'panStatus'
  | 'hotStatus'
  | 'combiMode'
  | 'prCode'
  | 'prPhase'
  | 'power'
  | 'temp'
  | 'error'
  | 'sensorAlgoId'
  | 'sensorTemp'
  | 'remainingTimeHH'
  | 'remainingTimeMM';

declare module '@/appliances/model/ParameterName' {
  // Merging these names into the shared interface lets the lookup by stem and zone number in
  // `zoneStatus` be typed.
  interface StatusParameters extends Named<`${Stem}Z${number}` | 'powerManagement' | 'lockStatus'> {}
}

export const ZONES = [1, 2, 3, 4, 5, 6] as const;

export const IHPhase = {
  PAUSE: 'PAUSE',
  ERROR: 'ERROR',
  END: 'END',
  UNKNOWN_STATUS: 'UNKNOWN_STATUS',
  READY: 'READY',
  HEATING: 'HEATING',
  NOT_CONNECTED: 'NOTCONNECTED',
  PROCESSING: 'PROCESSING',
} as const;
export type IHPhase = (typeof IHPhase)[keyof typeof IHPhase];

/** Whether a code or a level is set. Zero may have any number of digits. */
export const isOn = (value: string | undefined) => /[^0]/.test(value ?? '');

export function zoneStatus(parameters: ShadowParameters | undefined, zone: number) {
  // Builds names such as "powerZ2". A parameter that isn't reported gives undefined, which
  // `phaseOfZone` needs to tell an unknown zone from a ready one.
  const read = (stem: Stem) => parameters?.[`${stem}Z${zone}`]?.parNewVal;
  return {
    zone,
    onOffStatus: read('onOffStatus'),
    panStatus: read('panStatus'),
    hotStatus: read('hotStatus') ?? '0',
    combiMode: read('combiMode'),
    prCode: read('prCode'),
    prPhase: read('prPhase'),
    power: read('power'),
    temp: read('temp'),
    error: read('error'),
    sensorAlgoId: read('sensorAlgoId'),
    sensorTemp: read('sensorTemp'),
    minutesLeft: (Number(read('remainingTimeHH')) || 0) * 60 + (Number(read('remainingTimeMM')) || 0),
    hasEnded: isZoneOver((name) => parameterOf(parameters, name), zone),
  };
}

export type ZoneStatus = ReturnType<typeof zoneStatus>;

/**
 * Power alone makes a zone busy, even if its program has ended. A program code without power
 * counts until the end.
 */
export const isBusy = ({ prCode, power, hasEnded }: ZoneStatus) => isOn(power) || (isOn(prCode) && !hasEnded);

/** A zone is paused while there is no pan on it, and stays in its end phase while it's still hot. */
export function phaseOfZone(status: ZoneStatus, isConnected = true): IHPhase {
  // The order decides: an error outranks cooking, and residual heat only matters once the zone is
  // no longer busy.
  if (!isConnected) return IHPhase.NOT_CONNECTED;
  if (isOn(status.error)) return IHPhase.ERROR;
  if (isBusy(status)) {
    if (status.panStatus === '0') return IHPhase.PAUSE;
    return isOn(status.power) ? IHPhase.HEATING : IHPhase.PROCESSING;
  }
  if (isOn(status.hotStatus)) return IHPhase.END;
  // A reported power of "0" is still a report, so that zone is ready, not unknown.
  return (status.power ?? status.prCode) === undefined ? IHPhase.UNKNOWN_STATUS : IHPhase.READY;
}
