import { temperatureText, toFahrenheit } from '@/app/core/units';
import type { TempScale } from './Probe';

export const typeDegrees = { celsius: '°C', fahrenheit: '°F' } as const;
export const scaleNames = { celsius: 'APPLIANCE_SETTINGS.CELSIUS', fahrenheit: 'APPLIANCE_SETTINGS.FAHRENHEIT' };

/** The range for target temperatures, in °C. */
export const GOAL_RANGE = { min: 30, max: 95 };

/** Rounded to whole degrees in the selected unit. */
export const degreesIn = (scale: TempScale, celsius: number) =>
  Math.round(scale === 'fahrenheit' ? toFahrenheit(celsius) : celsius);

/** Rounded down, so that a target temperature is never shown before it's reached. */
export const reachedDegreesIn = (scale: TempScale, celsius: number) =>
  Math.floor((scale === 'fahrenheit' ? toFahrenheit(celsius) : celsius) + 1e-6);

/** "63 °C", "145 °F". */
export const probeTemperatureText = (celsius: number | undefined, scale: TempScale) =>
  temperatureText(scale === 'celsius' && celsius !== undefined ? Math.round(celsius) : celsius, typeDegrees[scale]);
