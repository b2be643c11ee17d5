import {
  NO_VALUE,
  numberOf,
  toCelsius,
  toFahrenheit,
  withUnit,
  type Reading,
  type TemperatureUnit,
} from '@/app/core/units';

/** Degrees Celsius between which any wine is kept. */
export const TemperatureLimit = { MIN: 5, MAX: 20 } as const;

/** Of the cellar's display: "0" is Celsius. Wine cellars themselves report and take nothing else. */
export const unitOfCode = (code = '0'): TemperatureUnit => (code === '0' ? '°C' : '°F');

/** A cellar's temperature as whole degrees of the unit. */
export function convertReadWCTemp(celsius: Reading, unit: TemperatureUnit): number | undefined {
  const value = numberOf(celsius);
  return value === undefined ? undefined : Math.round(unit === '°C' ? value : toFahrenheit(value));
}

/** Degrees of the unit as the cellar takes them. Reading them again gives the same degrees. */
export const convertWriteWCTemp = (degrees: number, unit: TemperatureUnit): string =>
  String(unit === '°C' ? degrees : Math.round(toCelsius(degrees) * 10) / 10);

/** "12 °C", "54 °F". */
export const getFormattedTemperature = (celsius: Reading, unit: TemperatureUnit): string =>
  withUnit(convertReadWCTemp(celsius, unit), unit);

/** "13 to 20 °C", or one temperature where there is no choice. */
export function rangeText(min: number, max: number, unit: TemperatureUnit): string {
  const [from, to] = [min, max].map((celsius) => convertReadWCTemp(celsius, unit));
  if (from === undefined || to === undefined) return NO_VALUE;
  return from === to ? withUnit(to, unit) : `${from} – ${withUnit(to, unit)}`;
}

/** The whole degrees of the unit that lie within two temperatures. */
export const boundsIn = (min: number, max: number, unit: TemperatureUnit) =>
  unit === '°C' ? { min, max } : { min: Math.ceil(toFahrenheit(min)), max: Math.floor(toFahrenheit(max)) };
