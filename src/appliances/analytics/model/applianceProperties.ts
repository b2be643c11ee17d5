import { MixpanelProgramACWindSpeed as WindSpeed } from '@/app/frame/analytics/model/vocabulary';

const windSpeeds: Readonly<Record<string, (typeof WindSpeed)[keyof typeof WindSpeed]>> = {
  1: WindSpeed.HIGH,
  2: WindSpeed.MID,
  3: WindSpeed.LOW,
};

/** The fan speed of an air conditioner, from its parameter's value. */
export const getMixpanelWindSpeed = (value?: string | number | null) => windSpeeds[value ?? ''] ?? WindSpeed.AUTO;

/** An option of an air conditioner, as events tell it. */
export const mapAcExtraParam = (value: unknown) => (Number(value) > 0 || value === true ? 'on' : 'off');

/** The options that a command sets; those that it doesn't are left out. */
export const checkACExtraParams = (options: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value));
