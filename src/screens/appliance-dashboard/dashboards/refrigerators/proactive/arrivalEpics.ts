/*
 * Keeps the geofences around the chosen supermarkets in step with the shopping profile, and
 * handles the arrivals they report. When the profile has been read or saved, or the location
 * access or the commands change, followProfile compares what should be watched with what the
 * service has stored, and starts or stops it. An arrival then either sends the cooling command at
 * once or stores it and asks the user through a notice. Watching also ends when the appliance has
 * left the list.
 */
import type { Action } from '@reduxjs/toolkit';
import { defer, filter, map, merge, mergeAll } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { whenTime } from '@/app/core/whenTime';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { BackgroundGeoFenceService } from '@/session/geofence/BackgroundGeoFenceService';
import { GeoFenceActionName, WORTH_ASKING_MS, type GeoFenceServiceData } from '@/session/geofence/model/geofence';
import { registerCooling } from '@/session/geofence/registerCooling';
import { AVAILABLE_CHANNEL_ID, AVAILABLE_CHANNEL_NAME } from '@/app/frame/notifications/PushLocalNotificationService';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { UiType } from '@/notifications/model/Notice';
import { NoticeType } from '@/notifications/model/NoticeType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getTemperatureCommandPayload } from './getTemperatureCommandPayload';
import { SECTION_NAME } from './model/modes';
import { partsOfWeek } from './model/shoppingDays';

const { actions, selectors } = refrigeratorSlice;
const { getActiveApplianceId, getAllApplianceTypeOptions, getAppliance, getCommandsOf, isListLoaded } =
  appliancesSlice.selectors;
const { sendApplianceCommand, removeAppliance, storeApplianceCommands } = appliancesSlice.actions;
const { setLive } = liveSlice.actions;
const { startBackgroundProactiveTemperature: start, stopBackgroundProactiveTemperature: stop } = actions;

/**
 * Used both to show the notice and to mark it as answered, so that the two describe the same
 * notice.
 */
const noticeFor = (macAddress: string | undefined) => ({
  type: NoticeType.SUPERMARKET_ARRIVAL,
  uiType: UiType.IMMERSIVE_POPUP,
  macAddress,
});

/**
 * Before the list has loaded, no appliance counts as gone. Otherwise a start of the app would end
 * the watch.
 */
const isGone = (state: AppState, macAddress = '') => isListLoaded(state) && !getAppliance(state, macAddress);

/**
 * Emits an action for each arrival that carries a command, for as long as it is subscribed, and
 * starts the service.
 */
function watch(data: GeoFenceServiceData) {
  const service = BackgroundGeoFenceService.getInstance();
  const notification = {
    channel: { channelId: AVAILABLE_CHANNEL_ID.KUV, channelName: AVAILABLE_CHANNEL_NAME.KUV },
    message: { title: translate('REF.PROACTIVE.ARRIVAL_TITLE'), message: translate('REF.PROACTIVE.ARRIVAL_OPEN_APP') },
  };
  // The service also emits arrivals at home, which have no command.
  const arrivals = service.emitterEvent$.pipe(
    filter(({ actionData }) => !!actionData.payload),
    map(actions.handleProactiveTemperatureAction),
  );
  // The arrivals are subscribed to before the service starts, so one that is emitted during the
  // start isn't missed.
  return merge(arrivals, silently(defer(() => service.startService(notification, data))));
}

/** Undefined until the refrigerator's temperature range is known. */
function watchFor(state: AppState, macAddress: string) {
  const activeAppliance = getAppliance(state, macAddress);
  const applianceCommands = getCommandsOf(state, macAddress);
  // A different type of appliance also gives undefined, and so do commands that haven't been
  // loaded yet.
  if (activeAppliance?.applianceTypeName !== 'REF' || !applianceCommands) return undefined;
  return getTemperatureCommandPayload({
    activeAppliance,
    applianceCommands,
    applianceOptions: getAllApplianceTypeOptions(state).REF,
    isProactiveTempAuto: selectors.isAutomaticProactiveTemperatureEnable(state),
    superMarkets: selectors.selectedSuperMarkets(state),
    shoppingDays: selectors.habitProfileInfo(state).shoppingDays,
  });
}

/**
 * Reduces a watch to what matters for a restart. Places count by their id alone, so a changed name
 * makes no difference, but their order does: ids a, b and b, a give different strings.
 */
const gist = ({ placesToMonitor = [], options }: GeoFenceServiceData) =>
  JSON.stringify([
    options?.appliance,
    options?.enabledPushNotification,
    options?.week,
    placesToMonitor.map(({ place_id }) => place_id),
  ]);

/**
 * Geofences belong to one refrigerator until the profile is saved for another. Unchanged ones aren't restarted: if the
 * person is in a supermarket, that would trigger the arrival again.
 */
async function followProfile(state: AppState, savedAt: string | undefined): Promise<Action[]> {
  // savedAt is the address of the appliance that the profile was just saved for, or undefined if
  // something else led here.
  const { enabled, automaticProactiveTemperature, shoppingPlaces, shoppingDays } = selectors.habitProfileInfo(state);
  // With the feature off or no places left, there is nothing to watch. The stored appliance is
  // cleared as well as the service stopped.
  if (!enabled || shoppingPlaces.length === 0) return [actions.storeWatchedAppliance(undefined), stop()];
  const kept = await BackgroundGeoFenceService.getLocalStorageData();
  // A full watch is built only after a save or if the service has none stored. A save names its
  // appliance, and otherwise the active one is taken. In the remaining cases the stored watch
  // keeps its appliance, even if another one is active now.
  const fresh = savedAt || !kept.options ? watchFor(state, savedAt ?? getActiveApplianceId(state) ?? '') : undefined;
  // Takes over the profile's current settings without touching the stored command. A notification
  // is wanted exactly when the temperature isn't changed automatically.
  const options = kept.options && {
    ...kept.options,
    enabledPushNotification: !automaticProactiveTemperature,
    week: partsOfWeek(shoppingDays),
  };
  // Also the fallback when a fresh watch can't be built yet. The action storeApplianceCommands
  // leads here again once commands arrive.
  const wanted = fresh ?? { ...kept, options, placesToMonitor: shoppingPlaces };
  const watched = actions.storeWatchedAppliance(wanted.options?.appliance);
  // Nothing is stored and nothing could be built, so there is nothing to start.
  if (!wanted.options) return [watched];
  // An equal watch isn't enough: if the service has stopped running, it has to be started again.
  // It is asked only if the two are equal.
  const fits = gist(wanted) === gist(kept) && (await BackgroundGeoFenceService.isServiceRunning());
  return fits ? [watched] : [watched, start(wanted)];
}

/**
 * The first epic handles start and stop together. A stop, or a start whose appliance is gone,
 * makes the service forget its places.
 */
export const arrivalEpics = [
  defineEpic<Action>('startBackgroundProactiveTemperature', [start, stop], 'latest', (action, state) =>
    start.match(action) && !isGone(state, action.payload.options?.appliance)
      ? watch(action.payload)
      : silently(BackgroundGeoFenceService.getInstance().forgetPlaces()),
  ),

  defineEpic<Action>(
    'followShoppingProfileEpic',
    [actions.storeModeRead, actions.habitProfileSaved, actions.storeLocationAccess, storeApplianceCommands],
    'inTurn',
    (action, state) => {
      // The other actions give an empty object here, so mode is undefined and the next line lets
      // them through.
      const { mode, progress } = actions.storeModeRead.match(action) ? action.payload : {};
      // Ignores reads of other modes, and reads of the shopping mode that aren't done.
      if (mode && (mode !== SECTION_NAME.SHOPPING || progress !== 'done')) return;
      const savedAt = actions.habitProfileSaved.match(action) ? action.payload : undefined;
      // Until the shopping mode has been read, the profile in the store can't be relied on, and an
      // empty one would stop a running watch. A save goes ahead regardless.
      if (!savedAt && selectors.getModeRead(state, SECTION_NAME.SHOPPING) !== 'done') return;
      // followProfile resolves to one array, which mergeAll turns into single actions in the same
      // order: the watched appliance first, then the start or stop.
      return untilSessionEnds(defer(() => followProfile(state, savedAt)).pipe(mergeAll()));
    },
  ),

  /** The list that the cloud gives while the app is live may lack the appliance: its owner can end the sharing. */
  defineEpic<Action>('forgetWatchOfApplianceEpic', [removeAppliance, setLive], 'inTurn', (_action, _, getState) =>
    defer(BackgroundGeoFenceService.getLocalStorageData).pipe(
      filter(({ options }) => !!options?.appliance && isGone(getState(), options.appliance)),
      map(() => stop()),
    ),
  ),

  defineEpic(
    'handleProactiveTemperatureAction',
    actions.handleProactiveTemperatureAction,
    'inTurn',
    ({ payload: { actionName, macAddress, actionData } }, state): Action[] => {
      // A geofence can outlive its appliance in the list. The arrival is then dropped and the
      // watch ended.
      if (isGone(state, macAddress)) return [stop()];
      if (actionName === GeoFenceActionName.SEND_COMMAND)
        return [actions.setTemperatureRefrigerator({ macAddress, actionData })];
      // The command is stored before the notice is shown, because confirming the notice reads it
      // from the store.
      return [
        actions.storeProactiveTemperaturePopup({ macAddress, actionData }),
        notificationsSlice.actions.storeActiveNotification(noticeFor(macAddress)),
      ];
    },
  ),

  /** It goes as soon as the phone is taken out of the pocket, so that nobody reads the old question. */
  defineEpic('dropOldArrivalEpic', actions.storeProactiveTemperaturePopup, 'latest', ({ payload: arrival }) =>
    arrival
      ? untilSessionEnds(whenTime(Date.now() + WORTH_ASKING_MS)).pipe(
          map(() => notificationsSlice.actions.noticeAnswered(noticeFor(arrival.macAddress))),
        )
      : [],
  ),

  defineEpic(
    'setTemperatureRefrigerator',
    actions.setTemperatureRefrigerator,
    'latest',
    ({ payload: { actionData } }) =>
      untilSessionEnds(registerCooling(actionData.payload).pipe(map((request) => sendApplianceCommand(request)))),
    { failureText: 'setTemperatureRefrigerator: ' },
  ),
];
