import { localeGetTemperatureUnit } from '@/platform/locale/temperatureUnit';
import { temperatureText, toCelsius, toFahrenheit, type Reading, type TemperatureUnit } from './units';

/** The temperature unit that the phone is set to. Values are always stored and sent in °C. */
export const localUnit = (): TemperatureUnit => (localeGetTemperatureUnit() === 'fahrenheit' ? '°F' : '°C');

/** A temperature in the phone's unit; in °F as a whole number. */
export const localDegrees = (celsius: number, unit = localUnit()): number =>
  unit === '°F' ? Math.round(toFahrenheit(celsius)) : celsius;

/** Converts a temperature in the phone's unit to whole °C: an appliance would refuse the 75.006 °C that 167 °F are. */
export const celsiusOf = (degrees: number, unit = localUnit()): number =>
  unit === '°F' ? Math.round(toCelsius(degrees)) : degrees;

/** "55 °C", or "131 °F". */
export const localTemperature = (celsius: Reading): string => temperatureText(celsius, localUnit());
