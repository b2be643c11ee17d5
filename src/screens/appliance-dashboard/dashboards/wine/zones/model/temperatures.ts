import {
  NO_VALUE,
  numberOf,
  toCelsius,
  toFahrenheit,
  withUnit,
  type Reading,
  type TemperatureUnit,
} from '@/app/core/units';

/** The range for all types of wine, in °C. */
export const TemperatureLimit = { MIN: 5, MAX: 20 } as const;

/** Converts a cellar's temperature to the unit, rounded to whole degrees. */
export function convertReadWCTemp(celsius: Reading, unit: TemperatureUnit): number | undefined {
  const value = numberOf(celsius);
  return value === undefined ? undefined : Math.round(unit === '°C' ? value : toFahrenheit(value));
}

/** Converts degrees in the unit to the cellar's format, so that converting them back gives the same number. */
export const convertWriteWCTemp = (degrees: number, unit: TemperatureUnit): string =>
  String(unit === '°C' ? degrees : Math.round(toCelsius(degrees) * 10) / 10);

/** "12 °C", "54 °F". */
export const getFormattedTemperature = (celsius: Reading, unit: TemperatureUnit): string =>
  withUnit(convertReadWCTemp(celsius, unit), unit);

/** "13 to 20 °C", or a single temperature if both are equal. */
export function rangeText(min: number, max: number, unit: TemperatureUnit): string {
  const [from, to] = [min, max].map((celsius) => convertReadWCTemp(celsius, unit));
  if (from === undefined || to === undefined) return NO_VALUE;
  return from === to ? withUnit(to, unit) : `${from} – ${withUnit(to, unit)}`;
}

/** The range between two temperatures, as the display rounds them. What is sent has to be brought back into the range. */
export const boundsIn = (min: number, max: number, unit: TemperatureUnit) => ({
  min: convertReadWCTemp(min, unit) ?? min,
  max: convertReadWCTemp(max, unit) ?? max,
});
