/*
 * Turns a weather forecast into an illustration and an outdoor temperature for display. Both read
 * the first entry of the forecast's list, and both cope with a forecast that is missing or
 * incomplete.
 */
import { getCurrentWeatherType, isDay, kelvinToCelsius } from '@/app/frame/utils/model/weather';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { WeatherForecast } from '@/services/model/WeatherForecast';

/** By the weather's text key. The second picture is for the night, if it's different. */
const pictures: Readonly<Record<string, readonly [day: IllustrationName, night?: IllustrationName] | undefined>> = {
  'GLOBALS.FORECAST.FEW_CLOUDS': ['CLOUDY_DAY', 'CLOUDY_NIGHT'],
  'GLOBALS.FORECAST.CLEAR_SKY': ['SUNNY', 'NIGHT_WEATHER'],
  'GLOBALS.FORECAST.RAIN': ['RAINY'],
  'GLOBALS.FORECAST.THUNDERSTORM_RAIN': ['THUNDERSTORM'],
  'GLOBALS.FORECAST.THUNDERSTORM_HEAVY_RAIN': ['STORMY_DAY', 'STORMY_NIGHT'],
  'GLOBALS.FORECAST.SNOW': ['SNOWY'],
};

export function getWeatherImage({ list, city }: Partial<WeatherForecast> = {}): IllustrationName {
  const { main = '', id = 0 } = list?.[0]?.weather?.[0] ?? {};
  // Weather with a single picture uses it at night too, as `night` defaults to `day`.
  const [day, night = day] = pictures[getCurrentWeatherType(main, id)] ?? ['SNOW'];
  // Without a city, sunrise and sunset aren't known, and the night picture is taken.
  return city && isDay(city.sunset, city.sunrise) ? day : night;
}

/** In whole °C; undefined without a forecast. */
export function outdoorTemperature({ list }: Partial<WeatherForecast> = {}) {
  const kelvin = list?.[0]?.main?.temp;
  return kelvin === undefined ? undefined : kelvinToCelsius(kelvin);
}
