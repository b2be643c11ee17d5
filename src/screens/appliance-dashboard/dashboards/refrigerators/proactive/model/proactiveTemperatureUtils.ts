import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import { withUnit } from '@/app/core/units';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';

/** In whole metres. Takes first both latitudes, then both longitudes. */
export const distanceBetweenTwoPoints = (...degrees: Parameters<typeof haversineFormulaMeters>) =>
  Math.round(haversineFormulaMeters(...degrees));

export function distanceText(metres: number) {
  const rounded = Math.round(metres / 10) * 10;
  return rounded < 1000 ? withUnit(rounded, 'm') : withUnit(metres / 1000, 'km');
}

/** The default for models that aren't in the configuration. */
export const isProactiveTemperatureAvailable = (appliance: Appliance | undefined) =>
  appliance?.applianceTypeName === 'REF' && !isContentsOnly(appliance) && !!appliance.lastShadow?.parameters?.tempSelZ1;

export const isAmong = (places: readonly SuperMarketPlace[], { place_id }: SuperMarketPlace) =>
  places.some((place) => place.place_id === place_id);

export const toggled = (places: readonly SuperMarketPlace[], place: SuperMarketPlace) =>
  isAmong(places, place) ? places.filter(({ place_id }) => place_id !== place.place_id) : [...places, place];

/** Combines lists without duplicates. The first occurrence is kept. */
export const joined = (...lists: (readonly SuperMarketPlace[])[]) =>
  lists.flat().filter((place, index, all) => !isAmong(all.slice(0, index), place));
