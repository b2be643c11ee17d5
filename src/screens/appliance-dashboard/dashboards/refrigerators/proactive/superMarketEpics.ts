/*
 * Finds supermarkets through the places client and puts them in the refrigerator slice, for a
 * typed search and for the surroundings of the phone. Both responses go through `superMarketsOf`,
 * which adds each shop's distance from the centre of the searched area. A typed search is held
 * back until the actions pause, while the nearby lookup first needs a position and then stores the
 * area ahead of the shops. Failures also end up in the slice, so a page can show them.
 */
import { concat, map, mergeMap, switchMap, timer } from 'rxjs';
import { defineEpic, type AppEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';
import { httpClients } from '@/services/httpClients';
import type { FoundPlace } from '@/services/model/placesEndpoints';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import type { SearchArea } from '../state/proactiveState';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { distanceBetweenTwoPoints } from './model/proactiveTemperatureUtils';

const { actions } = refrigeratorSlice;
const { googlePlacesMicroservice: places } = httpClients;

/**
 * Each new action starts this wait again, because `switchMap` drops the earlier timer. With
 * actions at 0 ms and 2000 ms, only the second is handled, at 5000 ms.
 */
const QUIET_MS = 3000;
const POSITION_MS = 15_000;
const NEARBY_M = 3000;

/**
 * A response without `results` gives an empty list, not an error. The order of the response is
 * kept, so a caller that wants the nearest first must sort.
 */
const superMarketsOf = ({ results }: { results?: FoundPlace[] }, { latitude, longitude }: SearchArea) =>
  (results ?? []).map(({ name, place_id, vicinity, geometry }): SuperMarketPlace => {
    const { lat, lng } = geometry.location;
    return {
      name,
      place_id,
      vicinity,
      coordinate: { latitude: lat, longitude: lng },
      distance: distanceBetweenTwoPoints(latitude, lat, longitude, lng),
    };
  });

/** Debounce: only the last of several quick actions is handled. */
const whenQuiet = (epic: AppEpic): AppEpic => ({
  ...epic,
  // The wait sits in front of `epic.answer`, so a replaced action never causes a request.
  answer: (action$, ...states) =>
    epic.answer(
      action$.pipe(switchMap((action) => untilSessionEnds(timer(QUIET_MS).pipe(map(() => action))))),
      ...states,
    ),
});

export const superMarketEpics = [
  whenQuiet(
    requestEpic('retrieveSearchSuperMarketEpic', {
      on: actions.getSearchSuperMarket,
      call: (search) => places.findPlaces(search),
      store: (found, search) => actions.setSearchSuperMarket(superMarketsOf(found, search)),
      failureText: 'retrieveSearchSuperMarketEpic: ',
      onFailure: () => [actions.searchSuperMarketFailed()],
    }),
  ),

  defineEpic(
    'retrieveNearbySuperMarketEpic',
    actions.retrieveNearbySuperMarket,
    'latest',
    () =>
      GeolocationService.getInstance()
        .getCurrentPosition({ timeout: POSITION_MS })
        .pipe(
          mergeMap((position) => {
            const area = { ...position, radius: NEARBY_M };
            // Sorting in place is fine here, as `superMarketsOf` has just built the array. A
            // distance of 400 comes before 1200.
            const found = places.getNearbyPlaces({ ...area, type: 'supermarket' }).pipe(
              map(({ data }) => superMarketsOf(data, area).sort((one, other) => one.distance - other.distance)),
              map((nearest) => actions.storeNearbySuperMarket({ progress: 'done', places: nearest })),
            );
            // `concat` emits the area before the request's result, so a search around it is
            // possible while the nearby shops are still loading or if they fail.
            return untilSessionEnds(concat([actions.storeNearbySuperMarket({ area })], found));
          }),
        ),
    { onFailure: () => [actions.storeNearbySuperMarket({ progress: 'failed' })] },
  ),
];
