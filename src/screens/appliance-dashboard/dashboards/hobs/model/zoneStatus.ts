import { timeOf } from '@/app/core/timeOf';
import { numberOf } from '@/app/core/units';
import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { Named } from '@/appliances/model/ParameterName';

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

/**
 * A zone may keep its program's code after the end. Without a reported time it may be waiting for the probe, a sensor may
 * only pause its power, and a code that is newer than these values has only just been started.
 */
function isOver(parameters: ShadowParameters | undefined, zone: number) {
  const read = (stem: Stem) => parameters?.[`${stem}Z${zone}`];
  const values = [read('power'), read('remainingTimeHH'), read('remainingTimeMM')];
  const begunAt = timeOf(read('prCode')?.lastUpdate);
  const isNew = values.every((value) => timeOf(value?.lastUpdate) < begunAt);
  return !isNew && !isOn(read('sensorAlgoId')?.parNewVal) && values.every((value) => numberOf(value?.parNewVal) === 0);
}

export function zoneStatus(parameters: ShadowParameters | undefined, zone: number) {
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
    hasEnded: isOver(parameters, zone),
  };
}

export type ZoneStatus = ReturnType<typeof zoneStatus>;

export const isBusy = ({ prCode, power, hasEnded }: ZoneStatus) => isOn(power) || (isOn(prCode) && !hasEnded);

/** A zone is paused while there is no pan on it, and stays in its end phase while it's still hot. */
export function phaseOfZone(status: ZoneStatus, isConnected = true): IHPhase {
  if (!isConnected) return IHPhase.NOT_CONNECTED;
  if (isOn(status.error)) return IHPhase.ERROR;
  if (isBusy(status)) {
    if (status.panStatus === '0') return IHPhase.PAUSE;
    return isOn(status.power) ? IHPhase.HEATING : IHPhase.PROCESSING;
  }
  if (isOn(status.hotStatus)) return IHPhase.END;
  return (status.power ?? status.prCode) === undefined ? IHPhase.UNKNOWN_STATUS : IHPhase.READY;
}
