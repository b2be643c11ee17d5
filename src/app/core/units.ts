import { decimalMark } from './decimalMark';
import { spokenLanguage } from './translate';

/** A number as appliances and the cloud give it: also as a text, or not at all. */
export type Reading = number | string | null | undefined;

export type TemperatureUnit = '°C' | '°F';

/** Shown for an unknown value. */
export const NO_VALUE = '--';

export const toFahrenheit = (celsius: number) => celsius * 1.8 + 32;
export const toCelsius = (fahrenheit: number) => (fahrenheit - 32) / 1.8;

/** Undefined for a missing reading, which must not be taken for 0. */
export function numberOf(reading: Reading): number | undefined {
  const value = typeof reading === 'string' ? Number(reading.trim() || Number.NaN) : (reading ?? Number.NaN);
  return Number.isFinite(value) ? value : undefined;
}

/** Digits with the decimal mark of the app's language. */
const written = (digits: string) => digits.replace('.', () => decimalMark(spokenLanguage()));

/** "14.50": always with so many decimals. */
export const fixedText = (value: number, decimals: number) => written(value.toFixed(decimals));

/** "22.5", "1230": written out, with at most so many decimals. */
export function numberText(reading: Reading, decimals = 1): string {
  const value = numberOf(reading);
  if (value === undefined) return NO_VALUE;
  return written(String(Number(value.toFixed(decimals))));
}

/** The languages that write "45 %". */
const spacedPercent = new Set(['de', 'es', 'fr']);

/** "1230 kWh", "45%", or "--". */
export function withUnit(reading: Reading, unit: string, decimals?: number): string {
  const text = numberText(reading, decimals);
  if (text === NO_VALUE || unit === '') return text;
  if (unit === '%') return spacedPercent.has(spokenLanguage().slice(0, 2)) ? `${text}\u00A0%` : `${text}%`;
  return `${text}\u00A0${unit}`;
}

/** Degrees Celsius in the unit that a person reads: "22.5 °C", "73 °F". */
export function temperatureText(celsius: Reading, unit: TemperatureUnit = '°C'): string {
  const value = numberOf(celsius);
  return unit === '°F' && value !== undefined ? withUnit(toFahrenheit(value), unit, 0) : withUnit(value, unit);
}
