import type { PayloadAction } from '@reduxjs/toolkit';
import { EMPTY, endWith, map, merge, mergeMap, switchMap, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { demoSlice } from '@/appliances/state/demoSlice';
import { toldInWords } from '@/services/clients/contentTexts';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import {
  announceNews,
  filterDiscoverItemsByGeolocation,
  keepDiscoverItems,
  processLinksWithParams,
} from './discoverList';
import type { DiscoverItem } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions } = configSlice;

/** The debounce time: of several quick requests only the last one is sent. */
const QUIET_MS = 200;

function fetchDiscoverSection(state: AppState, category: string | undefined) {
  const country = utilsSlice.selectors.getJWTCountry(state) || undefined;
  // Only the whole list is stored, since the next start shows that.
  const isWhole = category === undefined || category === 'all';
  return toldInWords(httpClients.configMicroservice.getDiscoverSection(country, category)).pipe(
    switchMap(({ data }) => filterDiscoverItemsByGeolocation(data.payload.discover ?? [])),
    switchMap((items) =>
      merge(
        processLinksWithParams(items, state).pipe(
          mergeMap((list) => [
            actions.storeDiscoverList(list),
            actions.storeDiscoverSelectedCountry(country ?? 'GB'),
            actions.setDiscoverListLoader(false),
          ]),
        ),
        isWhole ? keepDiscoverItems(items) : EMPTY,
        announceNews(items),
      ),
    ),
  );
}

/**
 * Requests the discover list, or restores it. The subscription lasts until the next of these actions or the end of the
 * session, so that the links are updated whenever the session's token changes.
 */
export const discoverEpics = [
  defineEpic<PayloadAction<string | undefined | readonly DiscoverItem[]>>(
    'retrieveDiscoverListEpic',
    [actions.retrieveDiscoverList, actions.restoreDiscoverList],
    'latest',
    ({ payload }, state, getState) => {
      if (demoSlice.selectors.getIsDemoMode(state)) return [];
      const work =
        typeof payload === 'object'
          ? processLinksWithParams(payload, state).pipe(map((list) => actions.storeDiscoverList(list)))
          : timer(QUIET_MS).pipe(
              switchMap(() => fetchDiscoverSection(getState(), payload)),
              endWith(actions.setDiscoverListLoader(false)),
            );
      return untilSessionEnds(work);
    },
    {
      failureText: 'Error in retrieveDiscoverListEpic:',
      onFailure: () => [actions.setDiscoverListLoader(false)],
    },
  ),
];
