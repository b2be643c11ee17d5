import { refrigeratorDemoAnswers } from '@/services/clients/RefrigeratorDemoAnswers';
import { placesEndpoints } from '@/services/model/placesEndpoints';
import { profileHabitEndpoints } from '@/services/model/profileHabitEndpoints';
import { refrigeratorEndpoints } from '@/services/model/refrigeratorEndpoints';
import { kept, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof profileHabitEndpoints> = {
  retrieveProfileHabit: saved('payload', { enabled: false, shoppingPlaces: [], shoppingDays: [] }),
  saveProfileHabit: kept(),
  tryProfileHabit: ({ body }) => ({ payload: body }),
};

const placesHandlers: Handlers<typeof placesEndpoints> = {
  getNearbyPlaces: ({ query }) => ({
    results: ['Market hall', 'Corner shop', 'Green grocer'].map((name, index) => {
      const [lat = 0, lng = 0] = (query.location ?? '').split(',').map(Number);
      const location = { lat: lat + 0.002 * (index + 1), lng: lng - 0.003 * index };
      return { name, place_id: `place-${index}`, vicinity: `${12 + index} Mill Lane`, geometry: { location } };
    }),
  }),
};

export const feature: Feature = () => ({
  clients: [
    serve('refrigerator', refrigeratorEndpoints, {}, refrigeratorDemoAnswers),
    serve('config', profileHabitEndpoints, handlers),
    serve('places', placesEndpoints, placesHandlers),
  ],
});
