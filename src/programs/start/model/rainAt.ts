import { nearestForecast, weatherOf } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';
import type { WeatherForecast } from '@/services/model/WeatherForecast';

/** Each entry is valid for three hours. After the last one there is no forecast. */
const ENTRY_MS = 3 * 60 * 60 * 1000;

/** The valid entries of a forecast. */
export const entriesOf = (forecast: WeatherForecast | undefined) =>
  Array.isArray(forecast?.list) ? forecast.list.filter((entry) => entry?.dt) : [];

/** The entry that covers `moment`; undefined after the end of the forecast. */
export function forecastAt(forecast: WeatherForecast | undefined, moment: number) {
  const entry = nearestForecast({ list: entriesOf(forecast) }, moment);
  return entry && moment <= entry.dt * 1000 + ENTRY_MS ? entry : undefined;
}

/** Undefined if no rain is forecast for `moment`. `until` is its end, if that is within the forecast. Milliseconds. */
export function rainAt(forecast: WeatherForecast | undefined, moment: number): { until?: number } | undefined {
  const entry = forecastAt(forecast, moment);
  if (!entry || weatherOf(entry) !== 'RAINY') return undefined;
  const dry = entriesOf(forecast).find((later) => later.dt > entry.dt && weatherOf(later) !== 'RAINY');
  return { until: dry && dry.dt * 1000 };
}
