import type { Named } from '@/appliances/model/ParameterName';

/** The parameters of a hood's commands. Its status uses the same names. */
export const HoodCommandParameters = {
  onOffStatus: 'onOffStatus',
  lightStatus: 'lightStatus',
  windSpeed: 'windSpeed',
  machMode: 'machMode',
  delayTimeStatus: 'delayTimeStatus',
  /** In minutes. While the delay is running, the hood reports the remaining ones. */
  delayTime: 'delayTime',
  rgbLightStatus: 'rgbLightStatus',
  /** Six hexadecimal digits. The brightness is included in the colour. */
  rgbLightColors: 'rgbLightColors',
  fromWatchdog: 'fromWatchdog',
  /** In kelvin. */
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

/** The parameter that a control sets; empty if the name isn't a control. */
export const getHoodCommand = (control: string) => controls.find((name) => name === control) ?? '';

export const removeEmptyFromObject = <Value>(record: Readonly<Record<string, Value | null | undefined>>) =>
  Object.fromEntries(Object.entries(record).filter((entry): entry is [string, Value] => entry[1] != null));
