import type { WeatherForecast } from '@/services/model/WeatherForecast';

type Entry = WeatherForecast['list'][number];
export type Weather = 'RAINY' | 'CLOUDY' | 'WINDY' | 'SUNNY';

const KMH_PER_MS = 3.6;

/** The weather in terms of drying laundry outdoors. Clouds have priority over wind. */
export function weatherOf({ clouds, wind }: Pick<Entry, 'clouds' | 'wind'>): Weather {
  const cover = clouds?.all ?? 0;
  if (cover > 85) return 'RAINY';
  if (cover > 25) return 'CLOUDY';
  return (wind?.speed ?? 0) * KMH_PER_MS > 50 ? 'WINDY' : 'SUNNY';
}

const icons = {
  RAINY: 'vokra317-weather-rain',
  CLOUDY: 'vokra317-weather-cloudy',
  WINDY: 'vokra317-weather-windy',
  SUNNY: 'vokra317-weather-sunny',
} as const;

/** A glyph's name and a text key. */
export function getForecastInfo(entry: Pick<Entry, 'clouds' | 'wind'>) {
  const weather = weatherOf(entry);
  return { icon: icons[weather], description: `GLOBALS.FORECAST.${weather}` };
}

/**
 * The forecast entry for a timestamp in milliseconds. The exact start of an entry still belongs to the previous one.
 */
export function nearestForecast(forecast: Pick<WeatherForecast, 'list'> | undefined, time: number | undefined) {
  if (!forecast || time === undefined) return undefined;
  const seconds = Math.floor(time / 1000);
  return forecast.list.find((_, index, list) => seconds <= (list[index + 1]?.dt ?? Infinity));
}
