/** What a laundry program does. A program carries it as its ancillary parameter `programType`. */
export const WashingTypes = {
  WASH: 'W',
  DRY: 'D',
  WASH_DRY: 'WD',
  WASH_PLUS_DRY: 'W+D',
  WASH_PLUS_DRY_PLUS_STEAM: 'W+D+S',
  SD: 'SD',
} as const;
export type WashingTypes = (typeof WashingTypes)[keyof typeof WashingTypes];

type Values = Readonly<Record<string, unknown>>;

export const isSet = (value: unknown) => Boolean(value) && value !== '0';

/** What a program does with these values: one that can dry only washes as long as no drying is chosen. */
export function getWashingTypeFromParams(programType: unknown, parameters: Values): WashingTypes {
  if (programType === WashingTypes.DRY || programType === WashingTypes.SD) return programType;
  const { dryLevel, dryTime, dryTimeMM } = parameters;
  return [dryLevel, dryTime, dryTimeMM].some(isSet) ? WashingTypes.WASH_PLUS_DRY : WashingTypes.WASH;
}
