import { filter, firstValueFrom, take } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { BackgroundGeoFenceService } from '@/app/frame/geofence/BackgroundGeoFenceService';
import { BackgroundConfig, type GeoFenceAction } from '@/app/frame/geofence/model/geofence';
import { AVAILABLE_CHANNEL_ID, AVAILABLE_CHANNEL_NAME } from '@/app/frame/notifications/PushLocalNotificationService';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { UiType, type Notice } from '../model/Notice';
import { isGeolocalizedEndOfCycle, isTambloVireTumbling, NoticeType } from '../model/NoticeType';
import { notificationsSlice } from '../state/notificationsSlice';
import type { EndOfCycleAction } from './model/reminder';
import { postponedNotices } from './postponedNotices';
import {
  isSameHome,
  placeOf,
  startGeolocalizedNotification,
  type Postponed,
  type Whereabouts,
} from './startGeolocalizedNotification';

const { getAppliance } = appliancesSlice.selectors;
const channel = { channelId: AVAILABLE_CHANNEL_ID.KUV, channelName: AVAILABLE_CHANNEL_NAME.KUV };

/** The section flags are by appliance type, the position is by appliance. */
function whereaboutsOf(state: AppState, { macAddress = '' }: Pick<Notice, 'macAddress'>): Whereabouts {
  const { applianceTypeName = '', coords } = getAppliance(state, macAddress) ?? {};
  const { sections } = configSlice.selectors.getApplianceConfigurations(state)?.[applianceTypeName] ?? {};
  return { [macAddress]: { sections, coords } };
}

const wishOf = (state: AppState, { macAddress = '', unit }: Notice) =>
  notificationsSlice.selectors.getSettingsOf(state, macAddress, unit)?.geoEndOfCycle;

/** Whether the person has enabled this reminder at home, and it's possible for the appliance. */
export const isGeolocalized = (state: AppState, notice: Notice) =>
  (isGeolocalizedEndOfCycle(notice.type) || isTambloVireTumbling(notice.type)) &&
  notice.kWh === undefined &&
  !!wishOf(state, notice) &&
  !!placeOf(notice, whereaboutsOf(state, notice));

const remindNow =
  (notice: Notice, { action: { popupInfo } }: EndOfCycleAction): AppThunk =>
  (dispatch) => {
    const { type, macAddress, unit } = notice;
    void postponedNotices.remove(notice);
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

const locate =
  (notice: Notice, onAtHome?: (action: EndOfCycleAction) => void): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const state = getState();
    return startGeolocalizedNotification(
      notice,
      whereaboutsOf(state, notice),
      { notShow: wishOf(state, notice) === false },
      configSlice.selectors.getAssets(state),
      getApplianceLabel(getAppliance(state, notice.macAddress ?? '')),
      (postponed) => dispatch(watchHome(postponed)),
      onAtHome,
    );
  };

/** Asks for the location at all times. The person may take long to answer. */
async function mayFollow(): Promise<boolean> {
  const permission = 'backgroundLocation';
  const service = PermissionsService.getInstance();
  const answered = service.answered$.pipe(filter((answer) => answer.permission === permission));
  const answer = firstValueFrom(answered, { defaultValue: undefined });
  if ((await firstValueFrom(service.checkOrRequestOnce(permission))) === 'granted') return true;
  const isStillAsked = await firstValueFrom(service.mayBeAsked(permission));
  return isStillAsked && (await answer)?.status === 'granted';
}

/**
 * Postpones the reminder until the person comes home. If they are already there, nothing is shown: they have just seen
 * the notice.
 */
export const remindAtHome =
  (notice: Notice): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isAllowed = await mayFollow();
    await dispatch(locate(notice));
    if (!isAllowed)
      dispatch(
        notificationsSlice.actions.storeActiveNotification({ type: 'LOCATION_NEEDED', uiType: UiType.IMMERSIVE_POPUP }),
      );
  };

/** After a restart: shows a pending reminder if the person is at home, otherwise keeps waiting. */
export const resumeReminders = (): AppThunk<Promise<void>> => async (dispatch) => {
  for (const notice of await postponedNotices.all())
    await dispatch(locate(notice, (action) => dispatch(remindNow(notice, action))));
};
