import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import { placesEndpoints, type FoundPlace } from '@/services/model/placesEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

/** Name, address, and the offset north and east of the town's centre in thousandths of a degree. */
const shops = [
  ['Market Hall', '12 Mill Lane', 3, 2],
  ['Pasta & Bread', '3 Baker’s Row', -1, -4],
  ['Fairfield Foods', '48 Station Road', -4, 7],
  ['The Green Basket', '5 Orchard Street', 6, -8],
  ['Corner Pantry', '91 Bridge Street', -8, -5],
  ['Daybreak Market', '230 Harbour Road', 11, 9],
  ['Harvest Co-op', '17 Chapel Square', -13, 3],
  ['Fairfield Foods Extra', 'Ring Road Retail Park', 42, 30],
  ['Meadow Farm Shop', 'Old Toll Road', -55, -48],
] as const;

/** Returns the same sample town near every location. Its position is rounded, so that it stays while a person moves. */
function search({ query: { location = '', radius, keyword = '' } }: { query: Record<string, string> }) {
  const [latitude = Number.NaN, longitude = Number.NaN] = location.split(',').map(Number);
  if (Number.isNaN(latitude + longitude)) throw new Refusal(400, { status: 'INVALID_REQUEST' });
  const [north, east] = [Math.round(latitude * 50) * 20, Math.round(longitude * 50) * 20];
  const results = shops
    .map(([name, vicinity, up, right], index): FoundPlace => ({
      name,
      vicinity,
      place_id: `shop-${north}-${east}-${index}`,
      geometry: { location: { lat: (north + up) / 1000, lng: (east + right) / 1000 } },
    }))
    .filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase()))
    .filter(
      ({
        geometry: {
          location: { lat, lng },
        },
      }) => haversineFormulaMeters(latitude, lat, longitude, lng) <= Number(radius),
    );
  return { results };
}

/** Both search functions use the same endpoint. */
export const feature: Feature = () => ({ clients: [serve('places', placesEndpoints, { getNearbyPlaces: search })] });
