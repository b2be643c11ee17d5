import { endpoints } from './endpoint';
import { get, withoutSession } from './rows';

interface Around {
  latitude: number;
  longitude: number;
  /** Metres. */
  radius: number;
}

export interface FoundPlace {
  name: string;
  place_id: string;
  vicinity: string;
  geometry: { location: { lat: number; lng: number } };
}

const search = ({ latitude, longitude, radius }: Around, what: { type: string } | { keyword: string }) => ({
  params: {
    location: `${latitude},${longitude}`,
    radius,
    ...what,
    key: process.env.EXPO_PUBLIC_PLACES_KEY ?? '',
  },
});

/** The search for places, an external service that must not get session tokens. */
export const placesEndpoints = endpoints({
  getNearbyPlaces: get<(wanted: Around & { type: string }) => { results?: FoundPlace[] }>(
    'nearbysearch/json',
    withoutSession,
    { request: (wanted) => search(wanted, { type: wanted.type }) },
  ),
  findPlaces: get<(wanted: Around & { input: string }) => { results?: FoundPlace[] }>(
    'nearbysearch/json',
    withoutSession,
    {
      request: (wanted) => search(wanted, { keyword: wanted.input }),
    },
  ),
});
