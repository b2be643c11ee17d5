/*
 * Answers the demo's utility requests, mostly with fixed values. The weather forecast is the
 * exception: it combines a fixed course of temperatures and rain with the current hour, so that it
 * always starts now. Settings aren't kept: `setTabs` returns the tabs it was given, and saving the
 * eco delay doesn't change what is read afterwards.
 */
import { addHours, addMinutes, getDayOfYear, getUnixTime, startOfDay, startOfHour } from 'date-fns';
import type { DemoAnswers } from '../model/endpoint';
import type { utilityEndpoints } from '../model/utilityEndpoints';
import { inWords } from './inWords';
import { samplePets } from './samplePets';

/** In Kelvin, one for every three hours of the next five days. */
const temperatures = Array.from({ length: 5 }, () => [289, 292, 294, 293, 290, 287, 285, 286]).flat();

/** Fair today, rainy tomorrow, then fair again. */
const isRainy = (place: number) => place >= 5 && place < 13;

/** Sunrise and sunset in Milan, in minutes of the day: from 05:35 and 21:15 in June to 08:00 and 16:40 in December. */
function sunOf(day: Date) {
  // Runs from 0 in summer to 1 in winter. The 10 moves the peak to day 355, 21 December in most
  // years: 355 + 10 = 365 is a full turn, so the cosine is 1.
  const winter = (1 + Math.cos((2 * Math.PI * (getDayOfYear(day) + 10)) / 365)) / 2;
  const at = (minutes: number) => getUnixTime(addMinutes(startOfDay(day), Math.round(minutes)));
  return { sunrise: at(335 + 145 * winter), sunset: at(1275 - 275 * winter) };
}

export const utilityDemoAnswers: DemoAnswers<typeof utilityEndpoints> = {
  // The index drives everything: 40 entries, three hours apart, reach 117 hours ahead. Rain covers
  // indexes 5 to 12, from 15 to 36 hours after the current hour.
  retrieveWeatherForecast() {
    const now = startOfHour(new Date());
    return {
      payload: {
        list: temperatures.map((temp, index) => ({
          dt: getUnixTime(addHours(now, index * 3)),
          main: { temp, humidity: 55 },
          weather: [isRainy(index) ? { id: 500, main: 'Rain' } : { id: 800, main: 'Clear' }],
          clouds: { all: isRainy(index) ? 95 : 10 * (index % 5) },
          wind: { speed: 3 },
        })),
        city: { name: 'Milan', ...sunOf(now) },
      },
    };
  },

  getEcoDelayStart: () => ({ payload: { isActive: false } }),
  setEcoDelayStart: () => ({
    result: { resultCode: '0', response: 'New customization for eco-delay-start successfully saved!' },
  }),

  // The date is taken in UTC, so around midnight it can differ from the device's day.
  readReceiptDates: () => ({ dates: [new Date().toISOString().slice(0, 10)] }),

  retrievePetData: () => inWords(samplePets),
  retrieveFamilyRef: () => ({ familyType: 'small' }),
  retrieveProfileRef: () => ({ profile: 'vegetarian', active: false }),
  retrieveProactiveTemperatureModes: () => ({ weatherEnabled: false, weatherManual: false }),
  retrieveWatchdogStatus: () => ({ payload: false }),
  setTabs: (_, tabs) => ({ tabs }),
};
