/*
 * Loads the appliances and keeps their records in the state up to date. The list is requested when
 * the session starts or on demand, and storeList turns it into actions. A failure sets the HTTP
 * error, which in turn lets the home appear and brings in the list stored on the phone. Other
 * epics read single appliances, load what an opened dashboard needs, save names and announce
 * appliances that went offline. They work together through actions and the state alone, so a
 * result that arrives late is checked against the state or merged with it.
 */
import type { Action } from '@reduxjs/toolkit';
import { catchError, filter, map, mergeMap, timer } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { sessionStarted } from '@/app/core/session';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { requestEpic } from '@/app/frame/requestEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { httpClients } from '@/services/httpClients';
import { askFirst } from './firstAnswers';
import { ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { liveSlice } from './live/state/liveSlice';
import { isContentsOnly, isPairedWithPhone, type Appliance } from './model/Appliance';
import type { ListedAppliance } from './model/ApplianceSnapshot';
import { isDosivantWithSuspendedSubscription, isInTankPass } from './model/tankPass';
import { withNewerValues } from './model/withNewerValues';
import { appliancesSlice } from './state/appliancesSlice';
import { outsideSources } from './state/outsideSources';
import { readStoredList } from './storedList';
import { recordOf, storeList } from './storeList';

const { actions, selectors } = appliancesSlice;
const { setStale, readAgain } = liveSlice.actions;
const client = httpClients.appliancesMicroService;

/** After this delay the cards are rendered, on a slow phone too. */
const DRAWING_MS = 500;
/** How long the rest of the session's start waits for the list. */
const PATIENCE_MS = 3000;
/** How long the home waits before it shows the stored list. A notice's "Stop" waits for one of the two. */
const SLOW_MS = 10_000;

/** The first characters of a serial number name the model. */
export const modelCode = (serialNumber: string | undefined) => serialNumber?.slice(0, 8);

/** Merges the record of one appliance. A cached response may be older than the appliance's own messages. */
function updatedRecord(received: ListedAppliance | undefined, macAddress: string | null, state: AppState): Appliance {
  // Throwing keeps the callers from building their store action out of an empty response.
  if (!received) throw new Error(`Missing appliance (macAddress=${macAddress}) in retrieveAppliance response`);
  // The known record is looked up by the address in the response, not by the requested one, so
  // values are merged with those of the appliance that was really received.
  return recordOf(withNewerValues(received, selectors.getAppliance(state, received.macAddress)));
}

export const listEpics = [
  requestEpic('retrieveAppliancesList', {
    on: [sessionStarted, actions.retrieveAppliances, actions.retrieveInitialAppliances],
    call: () => unlessChanged(askFirst('appliancesList')),
    store: ({ payload }, _, state) => storeList(payload.appliances, state),
    loader: 'retrieveAppliances',
    // This action also triggers `homeShown` and `recallAppliances` below: the home appears after
    // the drawing delay, and the stored list is read without the ten seconds of patience.
    onFailure: () => [actions.setHttpError(true)],
  }),

  defineEpic<Action>(
    'homeShown',
    [sessionStarted, actions.storeAppliances, actions.setHttpError],
    'latest',
    ({ type }, state) => {
      // Once the home is shown, later refreshes and errors start no new timer.
      if (sessionSlice.selectors.isHomeShown(state)) return [];
      // The session's start allows 3000 ms for the list; a stored list or an error needs only the
      // 500 ms for drawing.
      const wait = type === sessionStarted.type ? PATIENCE_MS : DRAWING_MS;
      return untilSessionEnds(timer(wait)).pipe(map(() => sessionSlice.actions.homeShown()));
    },
  ),

  /**
   * Without a connection, or while the cloud is slow, the home shows the stored list. An accessory needs no connection,
   * so it's shown even if there's nothing else.
   */
  defineEpic<Action>('recallAppliances', [sessionStarted, actions.setHttpError], 'latest', (action, _, getState) => {
    // The same action with a false payload clears the error, which is no reason to recall
    // anything.
    if (actions.setHttpError.match(action) && !action.payload) return [];
    // Used only when the stored list is empty: that list is then held back until there is an
    // accessory to show beside it.
    const hasAccessories = whenState((now) => outsideSources.getAccessories(now).length > 0);
    // The timer runs 10 seconds after the session's start, but 0 ms after an error. Only then is
    // it checked whether the list has been loaded, so a response after 4 seconds spares reading
    // the storage.
    return untilSessionEnds(
      timer(sessionStarted.match(action) ? SLOW_MS : 0).pipe(
        filter(() => !selectors.isListLoaded(getState())),
        mergeMap(readStoredList),
        filter((list) => list !== undefined),
        mergeMap((list) => (list.appliances.length > 0 ? [list] : hasAccessories.pipe(map(() => list)))),
      ),
    ).pipe(
      mergeMap(({ appliances, readAt }) => {
        // The state is read again because the list from the cloud may have arrived while the
        // storage was read or an accessory was awaited. Without this second check the old list
        // would replace the new one.
        const now = getState();
        // `readAt` goes to both storeList and setStale, so the recalled values and the notice of
        // their age refer to the same moment.
        return selectors.isListLoaded(now)
          ? []
          : [...storeList(appliances, now, readAt), setStale(readAt), readAgain()];
      }),
    );
  }),

  defineEpic('readApplianceSnapshots', actions.readApplianceSnapshots, 'sideBySide', ({ payload }, state) => {
    // Gives no actions back: the snapshots go to the status handler, like status that arrives by
    // other ways.
    const handler = ApplianceStatusHandlerService.getInstance();
    for (const { macAddress, lastShadow: shadow, commandHistory, activity, lastConnEvent, ...appliance } of payload) {
      // The commands come after the spread, so those already in the state win over any that the
      // snapshot brings.
      handler.updateApplianceStatus(
        { macAddress, lastInformations: { shadow, commandHistory, activity, lastConnEvent } },
        { ...appliance, commands: selectors.getCommandsOf(state, macAddress) },
      );
    }
  }),

  requestEpic('retrieveAppliances', {
    on: actions.retrieveAppliance,
    order: 'inTurn',
    // Without an address there's nothing to ask for, so undefined takes the place of a request.
    call: (macAddress) => (macAddress ? client.retrieveAppliance(macAddress) : undefined),
    store: ({ payload }, macAddress, state) =>
      actions.addAppliance(updatedRecord(payload.appliance, macAddress, state)),
    failureText: 'Uncaught error in epic retrieve-appliance:',
  }),

  requestEpic('retrieveActiveAppliance', {
    on: actions.retrieveActiveAppliance,
    call: (_, state) => {
      const macAddress = selectors.getActiveApplianceId(state);
      return macAddress === null ? undefined : client.retrieveAppliance(macAddress);
    },
    // The active id serves only the error message here. The merge goes by the address in the
    // response, so a dashboard opened meanwhile doesn't receive the other appliance's values.
    store: ({ payload }, _, state) =>
      actions.storeUpdatedActiveAppliance(
        updatedRecord(payload.appliance, selectors.getActiveApplianceId(state), state),
      ),
    loader: 'retrieveAppliances',
  }),

  requestEpic('retrieveApplianceModelEpic', {
    on: actions.retrieveApplianceModel,
    // The code is the start of the serial number: "ABCDEFGH1234" gives "ABCDEFGH". A shorter
    // number is sent whole, a missing one as undefined.
    call: ({ macAddress, serialNumber }) =>
      client.retrieveApplianceModel({ macAddress, code: modelCode(serialNumber) }),
    // The answer is only logged; the state stays as it is.
    store: (data) => {
      logger.log('retrieveApplianceModel', data);
      return undefined;
    },
    failureText: 'retrieveApplianceModel: ',
  }),

  requestEpic('retrieveApplianceTypeOptionsEpic', {
    on: actions.retrieveApplianceTypeOptions,
    order: 'inTurn',
    call: (applianceType) => (applianceType ? client.appliancesOptions(applianceType) : undefined),
    // A response without options is stored as null under its type.
    store: (data, applianceType) =>
      actions.setApplianceTypeOptions({ applianceType, applianceOptions: data?.payload?.options ?? null }),
    loader: 'retrieveApplianceTypeOptions',
    failureText: 'Uncaught error in retrieveApplianceTypeOptionsEpic: ',
  }),

  /** Opening a dashboard loads what commands need: the appliance's dictionary and its type's options. */
  defineEpic('openAppliance', actions.setActiveApplianceId, 'latest', ({ payload: id }, state) => {
    // Closing a dashboard sets the id to null, and an id may also be missing from the list;
    // neither loads anything.
    const appliance = id === null ? undefined : selectors.getAppliance(state, id);
    if (!appliance || isContentsOnly(appliance) || isPairedWithPhone(appliance)) return [];
    return [
      actions.retrieveApplianceCommands(appliance.macAddress),
      actions.retrieveApplianceTypeOptions(appliance.applianceTypeName),
    ];
  }),

  requestEpic('renameAppliances', {
    on: actions.renameAppliances,
    call: (names) => client.renameAppliances(names),
    // One action for each entry of the response, so the nicknames come from what the server
    // returned, not from what was asked.
    store: ({ payload }) => payload.map((named) => actions.updateApplianceNickname(named)),
    loader: 'retrieveAppliances',
  }),

  requestEpic('updateApplianceName', {
    on: actions.updateApplianceName,
    order: 'inTurn',
    call: (named) => client.updateApplianceName(named),
    // Here the response isn't used: the requested name is stored as the nickname once the request
    // has succeeded.
    store: (_, { macAddress, name }) => actions.updateApplianceNickname({ macAddress, nickName: name }),
    loader: actions.setApplianceNameLoading,
  }),

  requestEpic('firstUpdateApplianceName', {
    on: actions.firstUpdateApplianceName,
    call: (named) => client.updateApplianceName(named),
    // Reads the whole list again instead of changing one nickname; this action triggers the first
    // epic above.
    store: () => actions.retrieveAppliances(),
    loader: actions.setApplianceNameLoading,
  }),

  defineEpic(
    'handleOfflineAppliancesEpic',
    actions.handleOfflineApplianceAction,
    'sideBySide',
    ({ payload }, state) => {
      const { timestamp, macAddress, eventType: status } = payload;
      const appliance = selectors.getAppliance(state, macAddress);
      const { applianceTypeName, series, serialNumber = '', dvTransitionStatus } = appliance ?? {};
      const isVesko = isInTankPass(appliance);
      const offline = [
        actions.setLastApplianceOffline({ timestamp, macAddress, status, applianceTypeName, series, isVesko }),
      ];
      // Only an appliance in the tank pass needs the question below; for others the notice goes
      // out at once.
      if (!isVesko) return offline;
      const account = authSlice.selectors.userInfoData(state)?.sfPersonAccountId ?? '';
      // The notice waits for the subscription's state. A failed request counts as not paused, so
      // the notice is still shown; only a suspended subscription holds it back. The end of the
      // session drops an answer that is still awaited.
      return untilSessionEnds(httpClients.dosivantMicroservice.enrollDosivantSubscription(serialNumber, account)).pipe(
        map(({ data }) => isDosivantWithSuspendedSubscription(dvTransitionStatus, data.payload)),
        catchError(() => [false]),
        // A paused pass has switched it off itself, so nothing is shown.
        mergeMap((isPaused) => (isPaused ? [] : offline)),
      );
    },
  ),
];
