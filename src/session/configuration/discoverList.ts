import type { Action } from '@reduxjs/toolkit';
import { formatISO } from 'date-fns/formatISO';
import { catchError, concat, EMPTY, filter, map, mergeMap, of, take, timeout, type Observable } from 'rxjs';
import { AuthDataService } from '@/account/session/AuthDataService';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { silently } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { locale } from '@/platform/locale/locale';
import type { DiscoverItem } from '@/services/configuration/model/Configuration';
import { appliesAt, isGeolocated, withFilledLink } from '@/services/configuration/model/discoverItems';
import { configSlice } from '@/services/configuration/state/configSlice';
import { readPhonePosition } from '../device/readPhonePosition';

type Items = readonly DiscoverItem[];

/** The part of a response that is stored for the next start. Its links contain no personal data. */
export interface StoredDiscoverList {
  discoverFinalArray?: Items;
  /** ISO 8601, the time of the fetch. */
  lastTimestamp?: string;
}

const POSITION_MS = 5000;

/** Filters the items by the phone's position. If that is unknown, items with a location are left out. */
export function filterDiscoverItemsByGeolocation(items: Items): Observable<Items> {
  if (!items.some(isGeolocated)) return of(items);
  return readPhonePosition().pipe(
    take(1),
    timeout(POSITION_MS),
    map((here) => items.filter((item) => appliesAt(item, here))),
    catchError(() => of(items.filter((item) => !isGeolocated(item)))),
  );
}

/** Fills the person's data into the links. Emits again whenever the session's tokens have been refreshed. */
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

/** Stores the list for the next start. */
export function keepDiscoverItems(items: Items): Observable<never> {
  const copy: StoredDiscoverList = { discoverFinalArray: items, lastTimestamp: formatISO(new Date()) };
  return items.length > 0
    ? silently(ObservableStorage.getInstance().setItem(AsyncStorageKeys.DISCOVER_STORE_ITEMS, copy))
    : EMPTY;
}

/** Emits an action if the list contains items that the person hasn't seen before. */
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
