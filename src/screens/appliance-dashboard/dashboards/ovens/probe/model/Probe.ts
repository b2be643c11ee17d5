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
);
export type StandAloneProbeErrors = keyof typeof StandAloneProbeErrors;

export const TempScale = members('celsius', 'fahrenheit');
export type TempScale = keyof typeof TempScale;

export interface ProbeSettings {
  keepScreenOn: boolean;
  probeInstructions: boolean;
  temperatureScale: TempScale;
}

/** What a probe tells. Temperatures are in °C wherever they are kept; only their texts follow the scale. */
export interface ProbeReading {
  temperature: number;
  /** In percent. */
  batteryLevel: number;
  /** Of its sensor, whose temperature then means nothing. */
  fault?: 'probeShortFailure' | 'probeOpenFailure';
  /** In dBm; known only from an advertisement. */
  rssi?: number;
}

/** A probe that a search has found. */
export interface Accessory extends ProbeReading {
  /** Its own address, which is the same on every phone. */
  id: string;
  /** What this phone's Bluetooth calls it. */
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

/** What was heard of a probe last. */
export interface LastScan {
  /** In seconds since 1970. */
  lastTimeScanned?: number;
  /** Gone as soon as the probe falls silent: an old temperature must never pass for a live one. */
  temperature?: number;
  batteryLevel?: number;
  error?: StandAloneProbeErrors;
}
