import type { Action } from '@reduxjs/toolkit';
import { formatISO } from 'date-fns/formatISO';
import { catchError, concat, defer, EMPTY, filter, map, mergeMap, of, take, timeout, type Observable } from 'rxjs';
import { AuthDataService } from '@/account/AuthDataService';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { silently } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { locale } from '@/platform/locale/locale';
import type { DiscoverItem } from './model/Configuration';
import { appliesAt, isGeolocated, withFilledLink } from './model/discoverItems';
import { phonePosition } from './phonePosition';
import { configSlice } from './state/configSlice';

type Items = readonly DiscoverItem[];

/** What is kept of a fetch for the next start. Its links have no person's data in them. */
export interface StoredDiscoverList {
  discoverFinalArray?: Items;
  /** ISO 8601, the time of the fetch. */
  lastTimestamp?: string;
}

const POSITION_MS = 5000;

/** The items for people who are here. Without a position, those that belong to a place are left out. */
export function filterDiscoverItemsByGeolocation(items: Items): Observable<Items> {
  if (!items.some(isGeolocated)) return of(items);
  return defer(() => phonePosition.read()).pipe(
    take(1),
    timeout(POSITION_MS),
    map((here) => items.filter((item) => appliesAt(item, here))),
    catchError(() => of(items.filter((item) => !isGeolocated(item)))),
  );
}

/** The items with the person's data in their links: once more whenever the session's tokens have been renewed. */
export function processLinksWithParams(items: Items, state: AppState): Observable<Items> {
  if (!items.some(({ link }) => link?.includes('${'))) return of(items);
  const sfPersonAccountId = authSlice.selectors.userInfoData(state)?.sfPersonAccountId ?? '';
  return AuthDataService.getInstance()
    .getAuthData$()
    .pipe(
      filter((authData) => authData !== undefined),
      map(({ sfIdToken: jwtToken }) => {
        const reader = { jwtToken, lang: locale.language(), sfPersonAccountId };
        return items.map((item) => withFilledLink(item, reader));
      }),
    );
}

/** Keeps the list for the next start. */
export function keepDiscoverItems(items: Items): Observable<never> {
  const copy: StoredDiscoverList = { discoverFinalArray: items, lastTimestamp: formatISO(new Date()) };
  return items.length > 0
    ? silently(ObservableStorage.getInstance().setItem(AsyncStorageKeys.DISCOVER_STORE_ITEMS, copy))
    : EMPTY;
}

/** Tells when the list holds something that the person hasn't met before. */
export function announceNews(items: Items): Observable<Action> {
  const storage = ObservableStorage.getInstance();
  return storage.getItem<DiscoverItem['id'][]>(AsyncStorageKeys.DISCOVER_DRAWER_ITEMS, true).pipe(
    mergeMap((announced) => {
      const known = new Set(announced);
      if (items.every(({ id }) => known.has(id))) return EMPTY;
      for (const { id } of items) known.add(id);
      return concat(
        silently(storage.setItem(AsyncStorageKeys.DISCOVER_DRAWER_ITEMS, [...known])),
        of(configSlice.actions.storeNewDiscovery(true)),
      );
    }),
  );
}
