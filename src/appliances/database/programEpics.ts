import { createAction } from '@reduxjs/toolkit';
import { catchError, concatMap, defer, EMPTY, filter, from, map, mergeMap, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { cryptography } from '@/platform/crypto/cryptography';
import { httpClients } from '@/services/httpClients';
import { modelCode } from '../listEpics';
import { isContentsOnly, type Appliance } from '../model/Appliance';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { withDurations } from '../model/durations/withDurations';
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

/** After the list has come, how long the app is left alone with the first screen. */
const CALM_MS = 3000;
/** In a home with more appliances than this, the programs of each come when it's opened. */
const MANY = 50;

/** The cloud has said what an appliance can be told. */
const dictionaryReceived = createAction<{ macAddress: string; dictionary: ApplianceCommands }>(
  'appliances/DICTIONARY_RECEIVED',
);

/** Everything that an appliance can be told. */
const requestDictionary = (macAddress: string, state: AppState) =>
  httpClients.appliancesMicroService.retrieveApplianceModelDictionary({
    macAddress,
    code: modelCode(selectors.getAppliance(state, macAddress)?.serialNumber),
  });

/** Without a database there is nothing to show, and nothing to do. */
const ifAvailable = <T>(read: () => Promise<T>): Observable<T> => defer(read).pipe(catchError(() => EMPTY));

async function tagOf(dictionary: ApplianceCommands) {
  const digest = await cryptography.sha256(JSON.stringify(dictionary));
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** Brings the stored programs in line with the list, and gives the appliances whose programs are missing. */
async function tidyUp(listed: readonly Appliance[]) {
  const stored = new Set(await getStoredMacAddresses());
  const gone = [...stored].filter((macAddress) => !listed.some((appliance) => appliance.macAddress === macAddress));
  for (const macAddress of gone) await deleteApplianceModel({ macAddress });
  const missing = listed.filter((appliance) => !isContentsOnly(appliance) && !stored.has(appliance.macAddress));
  return listed.length > MANY ? [] : missing;
}

export const programEpics = [
  /** The first appliance that's opened finds the database open. */
  defineEpic('openDatabase', sessionSlice.actions.homeShown, 'latest', () =>
    silently(ifAvailable(getStoredMacAddresses)),
  ),

  requestEpic('retrieveApplianceCommands', {
    on: actions.retrieveApplianceCommands,
    call: requestDictionary,
    store: ({ payload: dictionary }, macAddress) =>
      dictionary && [
        actions.storeApplianceCommands({ applianceId: macAddress, commands: withDurations(dictionary) }),
        dictionaryReceived({ macAddress, dictionary }),
      ],
    loader: 'retrieveCommands',
  }),

  /** What is stored is there at once. The cloud's answer, which comes after it or has come before, counts more. */
  defineEpic('showStoredPrograms', actions.retrieveApplianceCommands, 'latest', ({ payload }, _, getState) =>
    untilSessionEnds(ifAvailable(() => getApplianceCommandsByMacAddress(payload))).pipe(
      filter((commands) => commands !== undefined && !selectors.getCommandsOf(getState(), payload)),
      map((commands) => actions.storeApplianceCommands({ applianceId: payload, commands: commands! })),
    ),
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

  defineEpic('bringMissingPrograms', actions.storeAppliances, 'latest', ({ payload: listed }, _, getState) =>
    untilSessionEnds(
      timer(CALM_MS).pipe(
        mergeMap(() => ifAvailable(() => tidyUp(listed))),
        mergeMap((missing) => from(missing)),
        concatMap(({ macAddress }) =>
          requestDictionary(macAddress, getState()).pipe(
            mergeMap(({ data: { payload: dictionary } }) =>
              dictionary ? [dictionaryReceived({ macAddress, dictionary })] : [],
            ),
            // The others may do better; this one's turn comes when it's opened.
            catchError(() => EMPTY),
          ),
        ),
      ),
    ),
  ),

  defineEpic('forgetDatabase', clearRedux, 'inTurn', () => silently(DatabaseService.getInstance().forget())),
];
