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

interface Found {
  results?: FoundPlace[];
  status?: string;
}

/** A refusal, for example for a used-up quota, also comes as a successful response. */
const isNoRefusal = {
  holds: { status: (status: unknown) => status === undefined || status === 'OK' || status === 'ZERO_RESULTS' },
};

/** The search for places, an external service that must not get session tokens. */
export const placesEndpoints = endpoints({
  getNearbyPlaces: get<(wanted: Around & { type: string }) => Found>('nearbysearch/json', withoutSession, isNoRefusal, {
    request: (wanted) => search(wanted, { type: wanted.type }),
  }),
  findPlaces: get<(wanted: Around & { input: string }) => Found>('nearbysearch/json', withoutSession, isNoRefusal, {
    request: (wanted) => search(wanted, { keyword: wanted.input }),
  }),
});
