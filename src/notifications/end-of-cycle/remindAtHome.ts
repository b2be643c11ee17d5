import { filter, firstValueFrom, switchMap, take } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { BackgroundGeoFenceService } from '@/session/geofence/BackgroundGeoFenceService';
import { takeWaitingArrival } from '@/session/geofence/arrivalWhileClosed';
import { keptWatches, savePlaces } from '@/session/geofence/geofenceStorage';
import { BackgroundConfig, type GeoFenceAction } from '@/session/geofence/model/geofence';
import { AVAILABLE_CHANNEL_ID, AVAILABLE_CHANNEL_NAME } from '@/app/frame/notifications/PushLocalNotificationService';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { returned$ } from '@/appliances/live/returned';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { applianceTypeRunningMachMode } from '@/appliances/model/phases/applianceTypeRunningMachMode';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { pushToken } from '@/platform/push-token/pushToken';
import { configSlice } from '@/services/configuration/state/configSlice';
import { UiType, type Notice } from '../model/Notice';
import { NoticeType } from '../model/NoticeType';
import { notificationsSlice } from '../state/notificationsSlice';
import { placeOf, whereaboutsOf, wishOf } from './isGeolocalized';
import { isEndOfCyclePopupContent, popupTypeOf, type EndOfCycleAction } from './model/reminder';
import { postponedNotices } from './postponedNotices';
import { isSameHome, startGeolocalizedNotification, type Postponed } from './startGeolocalizedNotification';

const { getAppliance, isListLoaded } = appliancesSlice.selectors;
const channel = { channelId: AVAILABLE_CHANNEL_ID.KUV, channelName: AVAILABLE_CHANNEL_NAME.KUV };

/** Somebody has started the next program, so the machine has been unloaded; or it isn't shared with the person now. */
function isPointless(state: AppState, { macAddress = '', unit }: Notice) {
  const appliance = getAppliance(state, macAddress);
  if (!appliance) return isListLoaded(state);
  const { applianceTypeName, lastShadow } = appliance;
  const mode = lastShadow?.parameters?.[`${unit ?? ''}machMode`]?.parNewVal;
  return mode !== undefined && applianceTypeRunningMachMode(mode, applianceTypeName);
}

const remindNow =
  (notice: Notice, { action: { popupInfo } }: EndOfCycleAction): AppThunk =>
  (dispatch, getState) => {
    const { type, macAddress, unit } = notice;
    void postponedNotices.remove(notice);
    if (isPointless(getState(), notice)) return;
    dispatch(
      notificationsSlice.actions.storeActiveNotification({
        type: type === NoticeType.END_CYCLE_DW ? NoticeType.END_CYCLE_REMINDER_DW : NoticeType.END_CYCLE_REMINDER,
        uiType: UiType.IMMERSIVE_POPUP,
        macAddress,
        unit,
        title: popupInfo?.title,
        message: popupInfo?.description,
        confirmLabel: popupInfo?.primaryButton,
      }),
    );
  };

const reminderOf = (state: AppState, notice: Notice) =>
  isEndOfCyclePopupContent(
    true,
    popupTypeOf(notice),
    notice,
    configSlice.selectors.getAssets(state),
    getApplianceLabel(getAppliance(state, notice.macAddress ?? '')),
  );

const watchHome =
  ({ payloadToSaveInAsyncStorage: { notification, coords }, rightAction }: Postponed): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { macAddress = '' } = notification;
    const { title = '', description: message = '' } = rightAction.action.popupInfo ?? {};
    const service = BackgroundGeoFenceService.getInstance();
    // Only the place of the last reminder is watched, so an arrival there counts for all appliances of that home.
    const isHere = (arrival: GeoFenceAction) => {
      const place = placeOf(arrival, whereaboutsOf(getState(), arrival));
      // An arrival with a command belongs to a supermarket, though its refrigerator is in this home.
      return !arrival.actionData.payload && !!place && isSameHome(place, coords);
    };
    service.emitterEvent$.pipe(filter(isHere), take(1)).subscribe(() => dispatch(remindNow(notification, rightAction)));
    service.setServiceOptions({ enabledPushNotification: true, appliance: macAddress }, BackgroundConfig.END_OF_CYCLE);
    return service.addGeoFenceMonitoring(macAddress, { coords }, { channel, message: { title, message } });
  };

/** Resolves with whether the reminder is postponed. */
const locate =
  (notice: Notice, onAtHome?: (action: EndOfCycleAction) => void): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    let isPostponed = false;
    await startGeolocalizedNotification(
      notice,
      whereaboutsOf(state, notice),
      { notShow: wishOf(state, notice) === false },
      configSlice.selectors.getAssets(state),
      getApplianceLabel(getAppliance(state, notice.macAddress ?? '')),
      (postponed) => {
        isPostponed = true;
        return dispatch(watchHome(postponed));
      },
      onAtHome,
    );
    return isPostponed;
  };

/** Asks for the location at all times. The person may take long to answer. */
async function askToFollow() {
  const permission = 'backgroundLocation';
  const service = PermissionsService.getInstance();
  const answered = service.answered$.pipe(filter((answer) => answer.permission === permission));
  const answer = firstValueFrom(answered, { defaultValue: undefined });
  if ((await firstValueFrom(service.checkOrRequestOnce(permission))) === 'granted') return;
  if (await firstValueFrom(service.mayBeAsked(permission))) await answer;
}

/** Phones watch places only by their precise location, and Android not while its location service is off. */
const canWatch = async () =>
  (await BackgroundGeoFenceService.checkBackgroundLocationPermission()) === 'granted' &&
  (await permissions.locationAccuracy()) !== 'reduced' &&
  (await location.isEnabled());

/** A closed app calls by a notification. In a browser the reminder only comes to the open page. */
const canCall = async () => !pushToken.isPossible || (await permissions.check('notifications')) === 'granted';

/** Emits once the person has come back from the phone's settings, and home can be watched. */
const allowedLater = () => untilSessionEnds(returned$.pipe(switchMap(canWatch), filter(Boolean), take(1)));

/**
 * Postpones the reminder until the person comes home. If they are already there, nothing is shown: they have just seen
 * the notice.
 */
export const remindAtHome =
  (notice: Notice): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await askToFollow();
    const isPostponed = await dispatch(locate(notice));
    const isWatched = await canWatch();
    if (isWatched && (!isPostponed || (await canCall()))) return;
    if (!isWatched) allowedLater().subscribe(() => dispatch(remindAtHome(notice)));
    dispatch(
      notificationsSlice.actions.storeActiveNotification({
        type: 'LOCATION_NEEDED',
        uiType: UiType.IMMERSIVE_POPUP,
        ...(isWatched && { message: 'NOTICES.LOCATION_NEEDED.NOTIFICATIONS' }),
      }),
    );
  };

/**
 * After a restart: shows a pending reminder if the person is at home, otherwise keeps waiting. If they have come home
 * while the app was closed, the phone has reminded them, and only a recent arrival is worth a popup.
 */
export const resumeReminders = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Place and name of an appliance come with the list, which may take long.
  const isListed$ = untilSessionEnds(whenState(isListLoaded));
  if (!(await firstValueFrom(isListed$, { defaultValue: undefined }))) return;
  const notices = await postponedNotices.all();
  if (notices.length === 0) return;
  const hasArrived = (await keptWatches[BackgroundConfig.END_OF_CYCLE].arrivedAt.get()) !== undefined;
  const isRecent = await takeWaitingArrival(BackgroundConfig.END_OF_CYCLE);
  for (const notice of notices) {
    const remind = (action: EndOfCycleAction) => dispatch(remindNow(notice, action));
    const action = isRecent ? reminderOf(getState(), notice) : undefined;
    if (action) remind(action);
    else if (hasArrived || isPointless(getState(), notice)) await postponedNotices.remove(notice);
    else await dispatch(locate(notice, remind));
  }
  if ((await postponedNotices.all()).length === 0) savePlaces([], BackgroundConfig.END_OF_CYCLE);
};
