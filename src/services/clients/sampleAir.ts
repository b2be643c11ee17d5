import { addDays, format, getDayOfYear } from 'date-fns';
import type { AirQuality, IndoorEntry, Pollen } from '../model/records/air';

/**
 * The peak of each plant's season as a day of the year, the days before and after it, and the grains of pollen at the
 * peak.
 */
const seasons: Record<Pollen, { peak: number; reach: number; grains: number }> = {
  birch: { peak: 108, reach: 40, grains: 190 },
  olive: { peak: 140, reach: 35, grains: 110 },
  grass: { peak: 168, reach: 70, grains: 130 },
  ragweed: { peak: 248, reach: 40, grains: 90 },
};

const daysFrom = (first: number, count: number) => Array.from({ length: count }, (_, place) => first + place);
const dayAt = (offset: number) => format(addDays(new Date(), offset), 'yyyy-MM-dd');

/** A value from 0 to 1 that varies over a few days, like the weather. */
const spell = (day: number, shift: number) =>
  0.5 + 0.3 * Math.sin(day / 2.3 + shift) + 0.2 * Math.sin(day * 1.7 + shift);

function valuesOn(dayOfYear: number) {
  const grainsOf = (pollen: Pollen) => {
    const { peak, reach, grains } = seasons[pollen];
    const flowering = Math.max(0, 1 - Math.abs(dayOfYear - peak) / reach);
    return Math.round(grains * flowering * (0.4 + 0.8 * spell(dayOfYear, peak)));
  };
  return {
    PM10: Math.round(12 + 70 * spell(dayOfYear, 0.6) ** 2),
    PM25: Math.round(18 + 110 * spell(dayOfYear, 0) ** 2),
    birch: grainsOf('birch'),
    grass: grainsOf('grass'),
    olive: grainsOf('olive'),
    ragweed: grainsOf('ragweed'),
  };
}

/** Air quality of the last month and the next five days, with the pollen of the given season. */
export function sampleOutdoorAir(season: Date): AirQuality {
  const today = getDayOfYear(season);
  const airDay = (offset: number) => ({ day: dayAt(offset), values: valuesOn(today + offset) });
  const { PM10, PM25, ...pollens } = valuesOn(today);
  return {
    livePollution: { values: { PM10: { aqi: PM10 }, PM25: { aqi: PM25 } } },
    livePollen: {
      values: Object.fromEntries(Object.entries(pollens).map(([name, value_gpm]) => [name, { value_gpm }])),
    },
    history: daysFrom(-30, 30).map(airDay),
    forecast: daysFrom(1, 5).map(airDay),
  };
}

/** The readings of thirty days, different for each appliance. */
export function sampleIndoorHistory(macAddress: string): IndoorEntry[] {
  const room = Number.parseInt(macAddress.slice(-2), 16) || 0;
  const today = getDayOfYear(new Date());
  return daysFrom(-29, 30).map((offset) => ({
    day: dayAt(offset),
    aqi_value: Math.round(16 + 75 * spell(today + offset, room) ** 3),
  }));
}
