import type { Action } from '@reduxjs/toolkit';
import { filter, map, merge, startWith, switchMap, timer } from 'rxjs';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { requestEpic } from '@/app/frame/requestEpic';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { MINUTE_MS } from '@/app/core/durations';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { MqttService } from '@/appliances/live/MqttService';
import { returned$ } from '@/appliances/live/returned';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { pushToken } from '@/platform/push-token/pushToken';
import { httpClients } from '@/services/httpClients';
import { soundEntries } from '../model/historyEntries';
import { idOf, MultipleModeSelection, type NotificationEntry } from '../model/notificationRecords';
import { notificationsSlice } from '../state/notificationsSlice';
import { clearTray, isAllRead } from './changeHistory';

const { actions } = notificationsSlice;
const { setRetrieveNotificationsLoading, updateNotificationLocally } = actions;
const { getHistoryStatus, getNotificationsList } = notificationsSlice.selectors;
const { isLive } = liveSlice.selectors;
const client = httpClients.notificationsMicroService;

/** How long the history waits for a broker, which some networks block for good. */
const PATIENCE_MS = 3000;

/**
 * The history may be that of years, and phones lose the connection whenever they are put away. They show what is told
 * meanwhile; a browser doesn't, nor a phone without push messages.
 */
const pauseIn = (state: AppState) =>
  (pushToken.isPossible && !sessionSlice.selectors.lacksPush(state) ? 10 : 1) * MINUTE_MS;

const hasFailed = (state: AppState) => getHistoryStatus(state) === 'failed';

type Entries = readonly NotificationEntry[];

/** Adds to the answer the entries from before the question. */
const readHistory = (before: Entries) =>
  client.retrieveNotifications().pipe(map(({ status, data }) => ({ status, data: { ...data.payload, before } })));

/** The history as the service has it, with the entries that have come singly since the question: it may lack them. */
function withNews(history: Entries, before: Entries, now: Entries) {
  const known = new Set([...history, ...before].map(idOf));
  return [...now.filter((entry) => !known.has(idOf(entry))), ...history];
}

const loader = (isLoading: boolean): Action => setRetrieveNotificationsLoading(isLoading);
const onFailure = () => [actions.changeNotificationsFailed()];

/** The store is only changed after the service has confirmed. */
export const historyEpics = [
  /** What the phone still shows stays: it may be its own reminders, or have been told since the history was read. */
  defineEpic<Action>(
    'clearBadgeOfRead',
    [actions.storeNotifications, updateNotificationLocally],
    'sideBySide',
    (_, state) => {
      if (isAllRead(state)) void PushLocalNotificationService.getInstance().clearBadge();
    },
  ),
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
        switchMap(() => timer(hasFailed(getState()) ? 0 : readAt + pauseIn(getState()) - Date.now())),
        map(() => {
          readAt = Date.now();
          return actions.retrieveNotifications({ noLoader: true });
        }),
      ),
    );
  }),
  requestEpic('retrieveNotifications', {
    on: actions.retrieveNotifications,
    call: (asked, state) => (asked?.id ? undefined : readHistory(getNotificationsList(state))),
    store: ({ history, before }, _, state) =>
      actions.storeNotifications(withNews(soundEntries(history), before, getNotificationsList(state))),
    // A change of entries may be under way, whose loader has to stay.
    loader: (isLoading, asked) => (asked?.noLoader ? undefined : loader(isLoading)),
    onFailure: () => [actions.retrieveNotificationsFailed()],
    // In order, since a request for a few entries must not cancel the one for the whole history.
    order: 'inTurn',
  }),
  requestEpic('retrieveSomeNotifications', {
    on: actions.retrieveNotifications,
    call: (asked) => (asked?.id ? client.retrieveNotifications(asked.id) : undefined),
    store: ({ payload }) => actions.addNotifications(soundEntries(payload.history)),
    order: 'sideBySide',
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
    store: (_, { actionType, ids }) => updateNotificationLocally({ actionType, notificationIds: ids }),
    loader,
    onFailure,
    order: 'inTurn',
  }),
];
