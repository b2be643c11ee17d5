import { members } from '@/appliances/model/phases/members';

export const StandAloneProbeStatus = members('ERROR', 'COOKING', 'NO_ACTIVITY', 'DISCONNECTED');
export type StandAloneProbeStatus = keyof typeof StandAloneProbeStatus;

export const StandAloneProbeErrors = members(
  'probeShortFailure',
  'probeOpenFailure',
  'probeOverTemperature',
  'probeUnderTemperature',
  'probeFar',
  'communicationLostFailure',
  'probeLowCharge',
  'probeUncharged',
  'smartphoneBluetoothNotActivate',
  'smartphoneBluetoothRefused',
);
export type StandAloneProbeErrors = keyof typeof StandAloneProbeErrors;

export const TempScale = members('celsius', 'fahrenheit');
export type TempScale = keyof typeof TempScale;

export interface ProbeSettings {
  keepScreenOn: boolean;
  probeInstructions: boolean;
  temperatureScale: TempScale;
}

/** A probe's reading. Temperatures are always stored in °C; only formatted texts use the selected unit. */
export interface ProbeReading {
  temperature: number;
  /** In percent. */
  batteryLevel: number;
  /** A fault of the sensor. The temperature is invalid then. */
  fault?: 'probeShortFailure' | 'probeOpenFailure';
  /** In dBm. Only available from an advertisement. */
  rssi?: number;
}

/** A probe that a search has found. */
export interface Accessory extends ProbeReading {
  /** The probe's own address, which is the same on every phone. */
  id: string;
  /** The id that this phone's Bluetooth system has assigned. */
  deviceId: string;
  name: string;
}

export interface PairedProbe {
  id: string;
  applianceTypeName: 'SP';
  name?: string;
  /** ISO 8601. */
  enrollmentDate?: string;
}

/** The last values received from a probe. */
export interface LastScan {
  /** In seconds since 1970. */
  lastTimeScanned?: number;
  /** Undefined as soon as the signal is lost, so that an old temperature is never shown as a live one. */
  temperature?: number;
  batteryLevel?: number;
  error?: StandAloneProbeErrors;
}
