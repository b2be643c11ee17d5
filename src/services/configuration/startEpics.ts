/*
 * Loads what the app needs from the cloud around a session's start, and answers two actions of the
 * configuration slice. When a session starts, the configuration is requested at once and the less
 * urgent parts two seconds later. The other two epics turn the progress of loading texts into the
 * slice's loading flag, and keep a downloaded mock in storage, outside the slice.
 */
import { concat, map, mergeMap, of, switchMap, timer } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { sessionStarted } from '@/app/core/session';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { httpClients } from '../httpClients';
import { checkDiscoverList, retrieveConfigThunk } from './configThunks';
import { configSlice } from './state/configSlice';
import { translationLoading } from './translationLoading';

const { actions } = configSlice;

/** By then the home stands, as a rule. What it can do without waits for that. */
const AFTER_HOME_MS = 2000;

interface StoredMock {
  version?: string | number;
}

export const startEpics = [
  /** The rest of the configuration comes when a screen first asks for it. */
  defineEpic('startConfiguration', sessionStarted, 'latest', () => {
    const { dispatch } = getStore();
    dispatch(retrieveConfigThunk);
    // The thunk is dispatched inside the callback, so the discover list isn't checked before the
    // timer fires either.
    const later = timer(AFTER_HOME_MS).pipe(
      mergeMap(() =>
        concat(of(actions.retrieveSmartSolar(), actions.retrieveUserInfo()), silently(dispatch(checkDiscoverList))),
      ),
    );
    return untilSessionEnds(later);
  }),

  defineEpic(
    'translationInitEpic',
    actions.initTranslations,
    'latest',
    () => translationLoading.start().pipe(map((isLoading) => actions.setTranslationsLoading(isLoading))),
    {
      failureText: 'Uncaught error in epic translationInit:',
      // If loading breaks off after true was emitted, the flag would stay true and
      // getTranslationsAreLoading with it.
      onFailure: () => [actions.setTranslationsLoading(false)],
    },
  ),

  defineEpic(
    'retrieveMockEpic',
    actions.retrieveMock,
    'inTurn',
    ({ payload: { jsonPath, version } }) => {
      const storage = ObservableStorage.getInstance();
      // Writes only if the stored version differs; the empty array completes without writing. The
      // comparison is strict, so 3 and '3' count as different versions.
      const keep = (data: unknown) =>
        storage
          .getItem<StoredMock>(AsyncStorageKeys.MOCK_DEMO, true)
          .pipe(
            switchMap((stored) =>
              stored?.version === version ? [] : storage.setItem(AsyncStorageKeys.MOCK_DEMO, { data, version }),
            ),
          );
      return silently(httpClients.configMicroservice.retrieveMock(jsonPath).pipe(switchMap(keep)));
    },
    { failureText: 'Uncaught error in epic retrieve-mock:' },
  ),
];
