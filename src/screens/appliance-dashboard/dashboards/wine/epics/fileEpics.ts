/*
 * Sends files and pictures to the wine service and turns the responses into state or navigation.
 * The first three requests use the shared request helpers and differ in how they shape and store
 * the response. The import is written out by hand, since it has to emit actions at two moments:
 * directly after the response and again after a wait. It takes its cellar and its values from the
 * state, so both must be there before the action is dispatched.
 */
import { concat, defaultIfEmpty, map, of, switchMap, timer } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import { RestoreStatus } from '../model/wineEnums';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic } from './cellarEpic';

const { actions, selectors } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

/** The service continues to import the spreadsheet after its response. */
const IMPORT_MS = 5000;

/**
 * Used for missing input, for an answer without results and for a failed request. It also clears
 * the list to upload, so another attempt needs the list to be set again.
 */
const restoreFailed = () => [
  actions.resetWineListToUpload(),
  actions.setRestoreLoading(false),
  actions.setRestoreStatus(RestoreStatus.FAILED),
];

/** Uploading pictures and labels, and exporting and importing wine lists. */
export const fileEpics = [
  requestEpic('uploadPhoto', {
    on: actions.uploadPhoto,
    // Without a path there is nothing to send. The client gives the bare data here, so it's
    // wrapped to look like the answers of the other requests.
    call: (path) =>
      path === undefined ? undefined : client.uploadPhoto(path).pipe(map((data) => ({ status: 200, data }))),
    store: ({ url }) => actions.setUploadPhoto(url),
    loader: actions.setRetrieveUploadImageLoading,
    failureText: 'Uncaught error in epic SEND_UPLOAD_PHOTO:',
  }),

  /** Opens the recognised wine, unless the person has left the page. */
  cellarEpic('recognizeScannedWineLabel', {
    on: actions.recognizeScannedWineLabel,
    call(macAddress, { isDemoMode, imagePath: path }) {
      const imagePath = { imagePath: path };
      // Noted before the request starts and passed along with the response, so that store can tell
      // whether the person is still on the page.
      const route = NavigationService.getCurrentRouteName();
      const scan = isDemoMode ? client.scanDemo({ imagePath }) : client.sendPhoto({ imagePath, macAddress });
      // The wine is either in the payload or spread over the answer's own fields, so the remaining
      // fields serve as the item if there is no payload.
      return scan.pipe(map(({ payload, ...label }) => ({ status: 200, data: { item: payload ?? label, route } })));
    },
    store({ item, route }, _, { originScreen }) {
      if (route !== NavigationService.getCurrentRouteName()) return undefined;
      // An answer without a name counts as no wine found and sets true. A request that fails for a
      // reason other than a refusal sets 'failed' instead.
      if (!item.name) return actions.setLabelNotRecognized(true);
      NavigationService.navigate('WineDetails', { item, isAddWine: true, byVivino: true, originScreen });
      return undefined;
    },
    loader: actions.setLabelLoading,
    // A service that refuses the photo may do so because it found no wine on it.
    onFailure: (error) => [actions.setLabelNotRecognized(saysNo(error) || 'failed')],
  }),

  requestEpic('exportWineList', {
    on: actions.exportWineList,
    call: (wanted) => client.exportWineList(wanted),
    store: ({ valid, src }) => (valid ? actions.storeWineListUrl(src) : undefined),
    loader: actions.setExportLoading,
    failureText: 'ERROR IN EXPORT WINE LIST',
    onFailure: () => [actions.setExportError(true)],
  }),

  defineEpic(
    'restoreWineList',
    actions.restoreWineList,
    'latest',
    (_, state) => {
      // Read once at the start: the list and the history are reread for this cellar, even if
      // another one is active when the wait is over.
      const cellarId = appliancesSlice.selectors.getActiveApplianceId(state);
      const values = selectors.getWineListToUpload(state);
      if (!cellarId || !values) return restoreFailed();
      const restored = client.restoreWineList({ values, cellarId }).pipe(
        // While offline the request completes without a response.
        defaultIfEmpty(null),
        switchMap((answer) => {
          // Some wines may have been imported all the same.
          if (!answer?.payload.results.length)
            return concat(restoreFailed(), timer(IMPORT_MS).pipe(map(() => actions.retrieveAllWines(cellarId))));
          // The uploaded list is cleared at once, but loading and success wait for IMPORT_MS.
          // Reported earlier, success could come before the imported wines can be read.
          return concat(
            of(actions.resetWineListToUpload()),
            timer(IMPORT_MS).pipe(
              switchMap(() => [
                actions.retrieveAllWines(cellarId),
                actions.retrieveAllActivities({ macAddress: cellarId, fromStats: true, ignoreCache: true }),
                actions.setRestoreLoading(false),
                actions.setRestoreStatus(RestoreStatus.SUCCESS),
              ]),
            ),
          );
        }),
      );
      // Wraps the waits as well as the request, so the delayed actions are covered too.
      return untilSessionEnds(restored);
    },
    { failureText: 'Uncaught error in epic restoreWineListEpic', onFailure: restoreFailed },
  ),
];
