import type { Action } from '@reduxjs/toolkit';
import { filter, map, merge, startWith, switchMap, timer } from 'rxjs';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { requestEpic } from '@/app/frame/requestEpic';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { MqttService } from '@/appliances/live/MqttService';
import { returned$ } from '@/appliances/live/returned';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { httpClients } from '@/services/httpClients';
import { soundEntries } from '../model/historyEntries';
import { MultipleModeSelection } from '../model/notificationRecords';
import { notificationsSlice } from '../state/notificationsSlice';

const { actions } = notificationsSlice;
const { setRetrieveNotificationsLoading, updateNotificationLocally } = actions;
const { isLive } = liveSlice.selectors;
const client = httpClients.notificationsMicroService;

/** How long the history waits for a broker, which some networks block for good. */
const PATIENCE_MS = 3000;

/** The history may be that of years, and phones lose the connection whenever they are put away. */
const SELDOM_MS = 10 * 60_000;

const isAllRead = (state: AppState) =>
  notificationsSlice.selectors.getNotificationsList(state).every(({ readed }) => readed);

const hasFailed = (state: AppState) => notificationsSlice.selectors.getHistoryStatus(state) === 'failed';

const loader = (isLoading: boolean): Action => setRetrieveNotificationsLoading(isLoading);
const onFailure = () => [actions.changeNotificationsFailed()];

function clearTray() {
  const phone = PushLocalNotificationService.getInstance();
  void phone.setBadgeNumber(0);
  void phone.removeNotifications();
}

/** The store is only changed after the service has confirmed. */
export const historyEpics = [
  /** Once nothing is unread, nothing on the phone may say so. */
  defineEpic('clearTrayOfRead', updateNotificationLocally, 'sideBySide', (_, state) => {
    if (isAllRead(state)) clearTray();
  }),
  /** They were read on another phone. What this one shows may also be its own reminders, so they stay. */
  defineEpic('clearBadgeOfRead', actions.storeNotifications, 'sideBySide', (_, state) => {
    if (isAllRead(state)) void PushLocalNotificationService.getInstance().setBadgeNumber(0);
  }),
  /**
   * The broker tells only who listens. What came before was missed, so it's read once the connection has been made, but
   * seldom. The list of notices reads it whenever it's opened.
   */
  defineEpic('historyAfterHome', sessionSlice.actions.homeShown, 'latest', (_, __, getState) => {
    const { connected$ } = MqttService.getInstance();
    const heard$ = whenState(isLive).pipe(switchMap(() => connected$.pipe(startWith(undefined))));
    const unheard$ = returned$.pipe(
      filter((leftAt) => leftAt !== undefined),
      startWith(0),
      switchMap(() => timer(PATIENCE_MS)),
      filter(() => !isLive(getState())),
    );
    let readAt = 0;
    return untilSessionEnds(
      merge(heard$, unheard$).pipe(
        switchMap(() => timer(hasFailed(getState()) ? 0 : readAt + SELDOM_MS - Date.now())),
        map(() => {
          readAt = Date.now();
          return actions.retrieveNotifications({ noLoader: true });
        }),
      ),
    );
  }),
  requestEpic('retrieveNotifications', {
    on: actions.retrieveNotifications,
    call: (asked) => client.retrieveNotifications(asked?.id),
    store: ({ payload }, asked) =>
      (asked?.id ? actions.addNotifications : actions.storeNotifications)(soundEntries(payload.history)),
    loader: (isLoading, asked) => loader(isLoading && !asked?.id && !asked?.noLoader),
    onFailure: (_, asked) => (asked?.id ? [] : [actions.retrieveNotificationsFailed()]),
    // A new entry comes after the whole history, which may have been read before it.
    order: 'inTurn',
  }),

  // Several entries are marked or deleted in quick succession, and each response counts.
  requestEpic('setAsReadNotification', {
    on: actions.setAsReadNotification,
    call: ({ id }) => client.setAsReadNotification(id),
    store: (_, { id }) =>
      updateNotificationLocally({ actionType: MultipleModeSelection.SET_AS_READ, notificationId: id }),
    order: 'sideBySide',
    failureText: 'set-as-read-notification error:',
  }),
  requestEpic('deleteNotification', {
    on: actions.deleteNotification,
    call: (ids) => client.deleteNotification({ ids }),
    store: (_, ids) => updateNotificationLocally({ actionType: MultipleModeSelection.DELETE, notificationIds: ids }),
    loader,
    onFailure,
    order: 'inTurn',
  }),
  requestEpic('setAllAsReadNotification', {
    on: actions.setAllAsReadNotification,
    call(notices) {
      clearTray();
      return client.setNotificationsAsRead(notices);
    },
    store: (_, { ids }) =>
      updateNotificationLocally({ actionType: MultipleModeSelection.SET_ALL_AS_READ, notificationIds: ids }),
    loader,
    onFailure,
    failureText: 'set-as-read-notification error:',
  }),
  requestEpic('updateNoticationListEpic', {
    on: actions.setAsReadOrDeleteMultipleNotification,
    call: (change) => client.updateNotificationList(change),
    store: (_, { actionType, ids }) =>
      ids.map((notificationId) => updateNotificationLocally({ actionType, notificationId })),
    loader,
    onFailure,
    order: 'inTurn',
  }),
];
