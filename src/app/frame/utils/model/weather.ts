export const kelvinToCelsius = (kelvin: number) => Math.round(kelvin - 273.15);
export const fahrenheitToCelsius = (fahrenheit: number) => Math.round(fahrenheit - 32) * 0.5556;

/** Rounds halves away from zero. */
const rounded = (value: number) => Math.sign(value) * Math.round(Math.abs(value));

/** A temperature in Fahrenheit as whole degrees Celsius, where that is wanted. */
export const currentTempFormatted = (temperature: number, convert: boolean) =>
  convert ? rounded(fahrenheitToCelsius(temperature)) : temperature;

/** Both times in seconds, as in the forecast. */
export function isDay(sunset: number, sunrise: number): boolean {
  const now = Date.now() / 1000;
  return sunrise < now && now < sunset;
}

/** By the group of the weather, and by its code where that matters. */
const keys: Record<string, Record<string, string | undefined> | undefined> = {
  Clouds: { other: 'FEW_CLOUDS' },
  Clear: { other: 'CLEAR_SKY' },
  Rain: { other: 'RAIN' },
  Thunderstorm: { 202: 'THUNDERSTORM_RAIN', other: 'THUNDERSTORM_HEAVY_RAIN' },
  Snow: { 602: 'HEAVY_SNOW', other: 'SNOW' },
};

/** The text key of a forecast's weather; empty for one without a name. */
export function getCurrentWeatherType(group: string, code: number): string {
  const named = keys[group];
  return named ? `GLOBALS.FORECAST.${named[code] ?? named.other}` : '';
}
