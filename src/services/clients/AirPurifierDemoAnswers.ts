import { format, subDays } from 'date-fns';
import type { DemoAnswers } from '../model/endpoint';
import type { airPurifierEndpoints } from '../model/airPurifierEndpoints';

const month = Array.from({ length: 30 }, (_, daysAgo) => ({
  day: format(subDays(new Date(), 29 - daysAgo), 'yyyy-MM-dd'),
  aqi_value: 18 + ((daysAgo * 7) % 31),
}));

export const airPurifierDemoAnswers: DemoAnswers<typeof airPurifierEndpoints> = {
  getAirQuality: () => ({
    payload: {
      livePollution: { values: { PM10: { aqi: 24 }, PM25: { aqi: 38 } } },
      livePollen: {
        values: {
          birch: { value_gpm: 46 },
          grass: { value_gpm: 12 },
          olive: { value_gpm: 3 },
          ragweed: { value_gpm: 0 },
        },
      },
    },
  }),
  getMonthlyIndoorHistory: () => ({ payload: month }),
};
