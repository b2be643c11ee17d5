import type { Named } from '@/appliances/model/ParameterName';

/** What a hood is told. It reports under the same names. */
export const HoodCommandParameters = {
  onOffStatus: 'onOffStatus',
  lightStatus: 'lightStatus',
  windSpeed: 'windSpeed',
  machMode: 'machMode',
  delayTimeStatus: 'delayTimeStatus',
  /** Minutes. While the delay runs, the hood reports those that are left. */
  delayTime: 'delayTime',
  rgbLightStatus: 'rgbLightStatus',
  /** Six hexadecimal digits, with the brightness mixed in. */
  rgbLightColors: 'rgbLightColors',
  fromWatchdog: 'fromWatchdog',
  /** Kelvin. */
  whiteLightTemp: 'whiteLightTemp',
} as const;
export type HoodParameter = keyof typeof HoodCommandParameters;

export type HoodValues = { [Name in HoodParameter]?: string | null };

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<HoodParameter> {}
}

const controls = [
  'onOffStatus',
  'lightStatus',
  'windSpeed',
  'rgbLightStatus',
  'delayTime',
  'delayTimeStatus',
  'rgbLightColors',
  'whiteLightTemp',
] as const satisfies HoodParameter[];
export type HoodControl = (typeof controls)[number];

/** The parameter that a control sets; empty for what is no control. */
export const getHoodCommand = (control: string) => controls.find((name) => name === control) ?? '';

export const removeEmptyFromObject = <Value>(record: Readonly<Record<string, Value | null | undefined>>) =>
  Object.fromEntries(Object.entries(record).filter((entry): entry is [string, Value] => entry[1] != null));
