/*
 * Brings command dictionaries into the Redux state and keeps a copy of the cloud's in the
 * database. Opening an appliance triggers two epics at once: one asks the cloud, the other shows
 * the stored dictionary in the meantime. A cloud result is put into the state first and then
 * announced with an internal action, which leads to hashing and, if the hash is new, to storing.
 * Once the home is shown and the list is loaded, a background run deletes the dictionaries of
 * removed appliances and then loads the missing ones. Clearing the Redux state also deletes the
 * database.
 */
import { createAction, type Action } from '@reduxjs/toolkit';
import { catchError, concat, concatMap, defer, EMPTY, filter, from, mergeMap, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { hexOf } from '@/app/core/hexOf';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenIdle } from '@/app/core/whenIdle';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { cryptography } from '@/platform/crypto/cryptography';
import { httpClients } from '@/services/httpClients';
import { modelCode } from '../listEpics';
import { isContentsOnly, isPairedWithPhone } from '../model/Appliance';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { commandsRecord } from '../model/commandsRecord';
import { appliancesSlice } from '../state/appliancesSlice';
import { DatabaseService } from './DatabaseService';
import {
  deleteApplianceModel,
  getApplianceCommandsByMacAddress,
  getApplianceModelByMacAddress,
  getStoredMacAddresses,
  storeModelAndCommandsInDatabase,
} from './storedDictionaries';

const { actions, selectors } = appliancesSlice;

/** The delay after the home is shown, so that this work doesn't slow it down. */
const CALM_MS = 2500;
/** The delay between two appliances, so that a large home doesn't overload the cloud or the database. */
const BREATH_MS = 100;

/** Dispatched when the cloud has returned an appliance's command dictionary. */
const dictionaryReceived = createAction<{ macAddress: string; dictionary: ApplianceCommands }>(
  'appliances/DICTIONARY_RECEIVED',
);

/** Without a database it emits nothing. */
const ifAvailable = <T>(read: () => Promise<T>): Observable<T> => defer(read).pipe(catchError(() => EMPTY));

/**
 * The request is deferred, so the serial number is read from the state at subscription and not
 * when the caller builds its chain. A response without a payload emits nothing. Errors are passed
 * on, because the callers differ: opening an appliance marks the request as failed, while the
 * background run moves on to the next appliance.
 */
const fromCloud = (macAddress: string, getState: () => AppState): Observable<Action> =>
  defer(() =>
    httpClients.appliancesMicroService.retrieveApplianceModelDictionary({
      macAddress,
      code: modelCode(selectors.getAppliance(getState(), macAddress)?.serialNumber),
    }),
  ).pipe(
    concatMap(whenIdle),
    mergeMap(({ data: { payload: dictionary } }) =>
      dictionary
        ? [
            actions.storeApplianceCommands({ applianceId: macAddress, commands: commandsRecord(dictionary) }),
            dictionaryReceived({ macAddress, dictionary }),
          ]
        : [],
    ),
  );

/** A dictionary from the cloud takes precedence, whether it arrives before or after the stored one. */
const fromDatabase = (macAddress: string, getState: () => AppState): Observable<Action> =>
  ifAvailable(() => getApplianceCommandsByMacAddress(macAddress)).pipe(
    concatMap(whenIdle),
    mergeMap((commands) =>
      commands && !selectors.getCommandsOf(getState(), macAddress)
        ? [actions.storeApplianceCommands({ applianceId: macAddress, commands })]
        : [],
    ),
  );

/**
 * The tag depends on the order of the keys as well as on the values. The same content in another
 * order gives another tag, which costs one more write but loses nothing.
 */
async function tagOf(dictionary: ApplianceCommands) {
  return hexOf(await cryptography.sha256(JSON.stringify(dictionary)));
}

/**
 * Must run only after the list of appliances is loaded: with an empty list, every stored address
 * would count as removed. The deletions run one after the other, and each has its own ifAvailable,
 * so that a failed one doesn't keep the rest from being tried.
 */
const forgetRemoved = (getState: () => AppState) =>
  ifAvailable(getStoredMacAddresses).pipe(
    mergeMap((stored) => stored.filter((macAddress) => !selectors.getAppliance(getState(), macAddress))),
    concatMap((macAddress) => silently(ifAvailable(() => deleteApplianceModel({ macAddress })))),
  );

/** Loads the missing dictionaries, one appliance at a time: from the database, or else from the cloud. */
function bringMissing(getState: () => AppState) {
  // Reads the current state at each call, because the answer changes while the run is under way:
  // the user may open an appliance, or the database may deliver its dictionary.
  const isMissing = (macAddress: string) => {
    const appliance = selectors.getAppliance(getState(), macAddress);
    if (!appliance || isContentsOnly(appliance) || isPairedWithPhone(appliance)) return false;
    return !selectors.getCommandsOf(getState(), macAddress);
  };
  // The order matters. The stored dictionary is dispatched first, and the deferred check then
  // looks at the updated state, so the cloud is asked only if the database had nothing. Without
  // defer, the check would run before the database has answered, and each appliance would cause a
  // request.
  const bring = (macAddress: string) =>
    concat(
      fromDatabase(macAddress, getState),
      // After a failure the next appliance is tried; this one is loaded when it's opened.
      defer(() => (isMissing(macAddress) ? fromCloud(macAddress, getState) : EMPTY)).pipe(catchError(() => EMPTY)),
      silently(timer(BREATH_MS)),
    );
  // The addresses are taken once, at subscription, but isMissing is checked when an appliance's
  // turn comes. One that has its commands by then is skipped without the pause.
  return defer(() => from(Object.keys(selectors.getAppliances(getState())))).pipe(
    concatMap((macAddress) => (isMissing(macAddress) ? bring(macAddress) : EMPTY)),
  );
}

/**
 * A request that is already loading isn't repeated; a finished one clears its stage, so that the
 * appliance can be requested again. keepPrograms compares the new tag with the stored one: an
 * equal tag skips the write, while an appliance without a stored model has no tag and is therefore
 * written. If that read fails, nothing is written. The background run checks both conditions
 * whichever of its three actions came last, because the home may be shown before the list is
 * loaded or after it.
 */
export const programEpics = [
  /** Opens the database early, so that it's ready for the first dashboard. */
  defineEpic('openDatabase', sessionSlice.actions.homeShown, 'latest', () =>
    silently(ifAvailable(getStoredMacAddresses)),
  ),

  defineEpic(
    'retrieveApplianceCommands',
    actions.retrieveApplianceCommands,
    'sideBySide',
    ({ payload: macAddress }, state, getState) =>
      selectors.getProgramRequestOf(state, macAddress) === 'loading'
        ? []
        : untilSessionEnds(
            concat([actions.setProgramRequest({ macAddress, stage: 'loading' })], fromCloud(macAddress, getState), [
              actions.setProgramRequest({ macAddress }),
            ]),
          ),
    { onFailure: (_, { payload: macAddress }) => [actions.setProgramRequest({ macAddress, stage: 'failed' })] },
  ),

  defineEpic('programsLoader', actions.setProgramRequest, 'latest', (_, state) => [
    loadersSlice.actions.setLoader({
      loaderName: 'retrieveCommands',
      value: selectors.isAnyProgramRequestLoading(state),
    }),
  ]),

  defineEpic('showStoredPrograms', actions.retrieveApplianceCommands, 'sideBySide', ({ payload }, state, getState) =>
    selectors.getCommandsOf(state, payload) ? [] : untilSessionEnds(fromDatabase(payload, getState)),
  ),

  defineEpic('keepPrograms', dictionaryReceived, 'inTurn', ({ payload: { macAddress, dictionary } }) =>
    untilSessionEnds(
      defer(() => tagOf(dictionary)).pipe(
        mergeMap((tag) =>
          ifAvailable(() => getApplianceModelByMacAddress(macAddress)).pipe(
            filter((known) => known?.dictionaryETag !== tag),
            mergeMap(() => silently(storeModelAndCommandsInDatabase(macAddress, dictionary, tag))),
          ),
        ),
      ),
    ),
  ),

  defineEpic<Action>(
    'bringAllPrograms',
    [sessionSlice.actions.homeShown, actions.storeAppliances, actions.addAppliance],
    'latest',
    (_, state, getState) =>
      sessionSlice.selectors.isHomeShown(state) && selectors.isListLoaded(state)
        ? untilSessionEnds(concat(silently(timer(CALM_MS)), forgetRemoved(getState), bringMissing(getState)))
        : [],
  ),

  defineEpic('forgetDatabase', clearRedux, 'inTurn', () => silently(DatabaseService.getInstance().forget())),
];
