/*
 * Chooses the one alert to show and supplies the text keys for errors. `byPriority` gives both the
 * names and their rank, and `getProbeAlertType` links it to the conditions by position alone.
 */
import { members } from '@/appliances/model/phases/members';
import type { StandAloneProbeErrors } from './Probe';

const byPriority = [
  'securityModal',
  'demoModalFinalInfo',
  'chargeProbeBeforeCooking',
  'stopCooking',
  'is5DegreeNotify',
  'modalProbeError',
] as const;

export const ProbeAlertType = members(...byPriority);
export type ProbeAlertType = keyof typeof ProbeAlertType;

/**
 * The order must match `byPriority`: if the fourth and sixth conditions are true, the fourth name,
 * 'stopCooking', wins. If none is true, the result is undefined.
 */
type Conditions = [
  isSecurityRequested: boolean,
  isDemoOver: boolean,
  needsCharging: boolean,
  isStopRequested: boolean,
  isFiveDegreesDue: boolean,
  hasError: boolean,
];

/** Only one alert is shown at a time: the first whose condition is true. */
export const getProbeAlertType = (...conditions: Conditions) => byPriority.find((_, place) => conditions[place]);

const texts = (name: string, hasSolution = true) => ({
  title: `ACCESSORY.ERROR_MODAL.${name}_TITLE`,
  desc: `ACCESSORY.ERROR_MODAL.${name}_DESC`,
  solution: hasSolution ? `ACCESSORY.ERROR_MODAL.${name}_SOLUTION` : '',
});

/**
 * The `Record` type demands an entry for each error, so a new error code doesn't compile without
 * its texts.
 */
const errorModals: Record<StandAloneProbeErrors, ReturnType<typeof texts>> = {
  probeShortFailure: texts('SHORT_FAILURE', false),
  probeOpenFailure: texts('OPEN_FAILURE', false),
  probeOverTemperature: texts('OVER_TEMP'),
  probeUnderTemperature: texts('UNDER_TEMP'),
  probeFar: texts('PROBE_FAR'),
  communicationLostFailure: texts('LOST_COMMUNICATION'),
  probeLowCharge: texts('LOW_CHARGE'),
  probeUncharged: texts('UNCHARGED'),
  smartphoneBluetoothNotActivate: texts('BLUETOOTH_OFF'),
  smartphoneBluetoothRefused: {
    ...texts('BLUETOOTH_OFF'),
    title: 'ENROLLMENT_COMMON.BLE_REFUSED.TITLE',
    solution: 'ACCESSORY.ERROR_MODAL.BLUETOOTH_REFUSED_SOLUTION',
  },
};

/**
 * Searching the entries instead of indexing the object keeps inherited names such as 'toString'
 * from being found.
 */
export const getProbeModalsError = (error: string | undefined) =>
  Object.entries(errorModals).find(([code]) => code === error)?.[1];
