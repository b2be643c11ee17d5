import { timeOf } from '@/app/core/timeOf';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Named } from '@/appliances/model/ParameterName';
import { reported } from '@/screens/home/cards/model/Activity';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'airQuality'> {}
}

const LEVELS = ['AP.ROOM_AQI.GOOD', 'AP.ROOM_AQI.MODERATE', 'AP.ROOM_AQI.POOR', 'AP.ROOM_AQI.BAD'] as const;
/** Air counts as excellent after it has been good for this long. */
const EXCELLENT_AFTER_MINUTES = 120;

export const getAirQualityLastUpdate = ({ lastShadow }: Appliance) => lastShadow?.parameters?.airQuality?.lastUpdate;
/** The duration in minutes. */
export const getGoodDuration = (since: string | undefined, now: number) => (now - timeOf(since)) / 60_000;
export const isExcellentOrGood = (minutes: number) => minutes >= EXCELLENT_AFTER_MINUTES;

/** The text key of the room's air quality. */
export function airQualityKey(appliance: Appliance, now: number) {
  const level = Number.parseInt(reported(appliance, 'airQuality') ?? '', 10);
  if (level === 0 && isExcellentOrGood(getGoodDuration(getAirQualityLastUpdate(appliance), now))) {
    return 'AP.ROOM_AQI.EXCELLENT';
  }
  return LEVELS[level] ?? LEVELS[0];
}
