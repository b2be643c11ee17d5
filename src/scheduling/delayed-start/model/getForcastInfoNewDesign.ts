/*
 * Gives a forecast entry the icon and text key of the one weather that weatherOf picks, which also
 * decides for an empty entry.
 */
import { weatherOf } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';

const icons = {
  RAINY: 'icon.cross.rain',
  CLOUDY: 'icon.cross.cloud',
  WINDY: 'icon.cross.wind',
  SUNNY: 'icon.cross.sun',
} as const;

/** The icon's name and the text key. */
export function getForcastInfoNewDesign(entry: Parameters<typeof weatherOf>[0] = {}) {
  const weather = weatherOf(entry);
  return { icon: icons[weather], description: `GLOBALS.FORECAST.${weather}` };
}
