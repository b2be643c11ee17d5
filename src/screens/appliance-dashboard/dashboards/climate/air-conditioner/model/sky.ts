/*
 * Turns weather forecast entries into what the climate pages show: a temperature text, a
 * translated word for the sky and an illustration. The condition code picks a row of the table,
 * and the entry's time, held against the city's sunrise and sunset, picks the day or night
 * picture.
 */
import { minutesOfTime, timeOfDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { kelvinToCelsius } from '@/app/frame/utils/model/weather';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { WeatherForecast } from '@/services/model/WeatherForecast';

export type ForecastEntry = WeatherForecast['list'][number];

/** By the weather service's condition codes: each row is for codes below its number. */
const skies: readonly (readonly [below: number, text: string, day: IllustrationName, night: IllustrationName])[] = [
  [300, 'AC.WEATHER.STORM', 'STORMY_DAY', 'STORMY_NIGHT'],
  [600, 'AC.WEATHER.RAIN', 'RAINY', 'RAINY'],
  [700, 'AC.WEATHER.SNOW', 'SNOWY', 'SNOWY'],
  [800, 'AC.WEATHER.MIST', 'CLOUDY_DAY', 'CLOUDY_NIGHT'],
  [801, 'AC.WEATHER.CLEAR', 'SUNNY', 'NIGHT_WEATHER'],
];
/**
 * Takes codes from 801 up and entries without a code. It stands apart from the table because
 * Infinity is not below Infinity, so a search could never match it.
 */
const clouds = [Infinity, 'AC.WEATHER.CLOUDS', 'CLOUDY_DAY', 'CLOUDY_NIGHT'] as const;

export const timeOfSeconds = (seconds: number) => timeOfDay(seconds * 1000);

function isDaylight(seconds: number, { sunrise, sunset }: WeatherForecast['city']) {
  // Only the time of day counts, so an entry for a later date can be compared with the one sunrise
  // and sunset that the city carries.
  const [now = 0, rise = 0, set = 0] = [seconds, sunrise, sunset].map((at) => minutesOfTime(timeOfSeconds(at)));
  // Sunset can have the smaller number when the day spans midnight on this clock. With sunrise at
  // 1200 and sunset at 480 minutes, 1300 and 100 are day and 600 is night.
  return rise <= set ? rise <= now && now < set : rise <= now || now < set;
}

/** The text and illustration for a forecast entry. */
export function skyOf({ dt, main, weather }: ForecastEntry, city: WeatherForecast['city'] | undefined) {
  // The first row whose limit is above the code wins, so the rows must stay in ascending order:
  // 500 is not below 300 but is below 600, which gives rain.
  const [, text, day, night] = skies.find(([below]) => (weather?.[0]?.id ?? Infinity) < below) ?? clouds;
  return {
    temperature: temperatureText(kelvinToCelsius(main.temp)),
    text: translate(text),
    picture: !city || isDaylight(dt, city) ? day : night,
  };
}
