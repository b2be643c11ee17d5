/**
 * Describes the humidity levels, each with its range and the parameter that holds its percentage.
 * The ranges don't overlap, and each `fallback` lies on a step of its own range.
 */
export const humidityLevels = [
  {
    value: '1',
    title: 'AP.MODE_HUMIDIFIER.LEVEL_LOW',
    parameter: 'humiditySelLow',
    fallback: 40,
    minPercent: 30,
    maxPercent: 45,
    incrementBy: 5,
  },
  {
    value: '2',
    title: 'AP.MODE_HUMIDIFIER.LEVEL_MEDIUM',
    parameter: 'humiditySelMed',
    fallback: 55,
    minPercent: 50,
    maxPercent: 60,
    incrementBy: 5,
  },
  {
    value: '3',
    title: 'AP.MODE_HUMIDIFIER.LEVEL_HIGH',
    parameter: 'humiditySelHigh',
    fallback: 70,
    minPercent: 65,
    maxPercent: 80,
    incrementBy: 5,
  },
] as const;

export type HumidityLevel = (typeof humidityLevels)[number];

export interface HumidifierChoice {
  level: HumidityLevel;
  percentValue: number;
}

/**
 * Undefined for "0", the status of a humidifier that is off.
 */
export const humidityLevelOf = (humidificationStatus: string | undefined) =>
  humidityLevels.find(({ value }) => value === humidificationStatus);

/**
 * A missing, zero or non-numeric report is falsy after `Number`, so the medium level then gives
 * 55.
 */
export const percentOf = ({ fallback }: HumidityLevel, reported: string | undefined) => Number(reported) || fallback;
