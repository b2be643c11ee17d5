/*
 * Starts loading configuration at the moments it's needed: when an appliance becomes active, when
 * the home is shown, and when texts or the demo's mock data are asked for. The epics mostly answer
 * with request actions, which other epics carry out. Streams whose values aren't actions, such as
 * results of the storage, go through `silently`.
 */
import { concat, map, switchMap } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { TranslationsService } from '@/app/frame/translations/TranslationsService';
import { isLC, isWD, isWM } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { checkDiscoverList, retrieveConfigThunk } from './configThunks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions } = configSlice;

/**
 * Only the version is typed, since only it is compared. The data is stored beside it.
 */
interface StoredMock {
  version?: string | number;
}

/**
 * These are action creators, not actions: `startConfiguration` calls them each time the home is
 * shown, and emits the results in this order.
 */
const firstRequests = [
  actions.retrieveSmartSolar,
  actions.retrieveUserInfo,
  actions.retrieveMatrixUpdate,
  actions.retrieveMissingGestureSupportConfig,
  actions.warrantyDataEnrollmentRequest,
];

/** Loads the texts of the app's language, and emits whether they are loading. */
function loadTexts() {
  const translations = TranslationsService.getInstance();
  translations.init();
  return translations.isLoading$();
}

export const startEpics = [
  /** The names of the dosing levels, and the cycles after which a dryer is proposed. */
  defineEpic('configureWasher', appliancesSlice.actions.setActiveApplianceId, 'latest', (_, state) => {
    const type = appliancesSlice.selectors.getActiveAppliance(state)?.applianceTypeName;
    return isWM(type) || isWD(type) || isLC(type)
      ? [actions.retrieveAutodoseConfig(), actions.retrieveTDCrossSell()]
      : [];
  }),

  /** The remaining configuration is loaded when a screen first requests it. */
  defineEpic('startConfiguration', sessionSlice.actions.homeShown, 'latest', () => {
    const { dispatch } = getStore();
    dispatch(retrieveConfigThunk);
    // Both thunks are dispatched before this stream is returned, because the arguments of `concat`
    // are evaluated first. `concat` only delays the subscription to the result of
    // `checkDiscoverList` until the first requests are out. `retrieveConfigThunk` is not part of
    // the stream, so `untilSessionEnds` doesn't cover it.
    return untilSessionEnds(
      concat(
        firstRequests.map((request) => request()),
        silently(dispatch(checkDiscoverList)),
      ),
    );
  }),

  defineEpic(
    'translationInitEpic',
    actions.initTranslations,
    'latest',
    () => loadTexts().pipe(map((isLoading) => actions.setTranslationsLoading(isLoading))),
    {
      failureText: 'Uncaught error in epic translationInit:',
      // Without this, a failure after `true` was emitted would leave the texts marked as loading.
      onFailure: () => [actions.setTranslationsLoading(false)],
    },
  ),

  defineEpic(
    'retrieveMockEpic',
    actions.retrieveMock,
    'inTurn',
    ({ payload: { jsonPath, version } }) => {
      const storage = ObservableStorage.getInstance();
      // Writes only if the version differs: with 3 stored, a request for 3 leaves the storage
      // alone and one for 4 replaces data and version together. The comparison is strict, so 3 and
      // '3' differ.
      const keep = (data: unknown) =>
        storage
          .getItem<StoredMock>(AsyncStorageKeys.MOCK_DEMO, true)
          .pipe(
            switchMap((stored) =>
              stored?.version === version ? [] : storage.setItem(AsyncStorageKeys.MOCK_DEMO, { data, version }),
            ),
          );
      // The version decides only about writing; the file is fetched in either case.
      return silently(httpClients.configMicroservice.retrieveMock(jsonPath).pipe(switchMap(keep)));
    },
    { failureText: 'Uncaught error in epic retrieve-mock:' },
  ),
];
