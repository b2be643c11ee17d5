import { nearestForecast, weatherOf } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';
import type { WeatherForecast } from '@/services/model/WeatherForecast';

/** An entry holds for three hours: a forecast that has run out says nothing. */
const ENTRY_MS = 3 * 60 * 60 * 1000;

/** The entries of a forecast that can be read. */
export const entriesOf = (forecast: WeatherForecast | undefined) =>
  Array.isArray(forecast?.list) ? forecast.list.filter((entry) => entry?.dt) : [];

/** The rain that is forecast for a moment, with its end where the forecast reaches that far. Milliseconds. */
export function rainAt(forecast: WeatherForecast | undefined, moment: number): { until?: number } | undefined {
  const list = entriesOf(forecast);
  const entry = nearestForecast({ list }, moment);
  if (!entry || moment > entry.dt * 1000 + ENTRY_MS || weatherOf(entry) !== 'RAINY') return undefined;
  const dry = list.find((later) => later.dt > entry.dt && weatherOf(later) !== 'RAINY');
  return { until: dry && dry.dt * 1000 };
}
