/*
 * Adds to the result of `getForecastInfo` an icon for the same entry's weather; a missing entry is
 * treated as an empty object.
 */
import { getForecastInfo, weatherOf } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';

const icons = {
  RAINY: 'icon.cross.rain',
  CLOUDY: 'icon.cross.cloud',
  WINDY: 'icon.cross.wind',
  SUNNY: 'icon.cross.sun',
} as const;

/** The icon's name and the text key. */
export const getForcastInfoNewDesign = (entry: Parameters<typeof weatherOf>[0] = {}) => ({
  ...getForecastInfo(entry),
  icon: icons[weatherOf(entry)],
});
