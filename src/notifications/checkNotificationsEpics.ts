import type { Action } from '@reduxjs/toolkit';
import { asyncScheduler, defer, filter, from, ignoreElements, map, merge, mergeMap, observeOn } from 'rxjs';
import { filterOutCanceledCards, sortCards, type RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { endWaiting } from '@/app/core/awaitOpening';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { sessionStarted } from '@/app/core/session';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { analyticsSlice, AnalyticsAppEntryPoint } from '@/app/frame/analytics/state/analyticsSlice';
import { linkHandlers } from '@/session/deep-links/linkHandlers';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { ReceivedNotification } from '@/platform/notifications/types';
import { pushToken } from '@/platform/push-token/pushToken';
import { configSlice } from '@/services/configuration/state/configSlice';
import { messageContent } from './model/messageContent';
import type { Notice } from './model/Notice';
import { isRemoteMessage, NotificationService, type Incoming } from './NotificationService';
import { notificationsSlice } from './state/notificationsSlice';
import { takeInNotice } from './takeInNotice';

const { noticeAnswered, retrieveNotifications, setAsReadNotification, storeActiveNotification } =
  notificationsSlice.actions;

/** The installers of whom the person has to know. */
const cardsOf = (received: unknown) =>
  Array.isArray(received) ? sortCards(filterOutCanceledCards(received as RemoteMonitoringCard[])) : undefined;

/** The actions for the notice in a push message, which the broker may have brought before or will bring. */
function takeInPushed(notice: Notice, { notification, wasOpened }: Incoming, isAnswered: boolean, state: AppState) {
  const { historyId, historyTitle, title = '' } = notice;
  if (!wasOpened) return takeInNotice(notice, state, true);
  if (!isAnswered) return [storeActiveNotification({ ...notice, sentAt: notification.date })];
  return [
    noticeAnswered(notice),
    ...(historyId ? [setAsReadNotification({ id: historyId, title: historyTitle ?? title })] : []),
  ];
}

/** The actions for new data in a notification: the app shows it on its own pages. */
function takeIn(incoming: Incoming, state: AppState): Action[] {
  const { notification, wasOpened } = incoming;
  if (!isRemoteMessage(notification)) return [];
  const { notice, page, link, remoteMonitoring } = messageContent(notification.data);
  const cards = cardsOf(remoteMonitoring);
  const id = notice?.historyId;
  return [
    ...(id && !wasOpened ? [] : [retrieveNotifications({ id, noLoader: true })]),
    ...(notice ? takeInPushed(notice, incoming, !!(page ?? link), state) : []),
    ...(cards ? [configSlice.actions.setRemoteMonitoring({ payload: { cards } })] : []),
  ];
}

/** The actions for a notification that the person has pressed. */
function follow({ data }: ReceivedNotification): Action[] {
  const { page, link } = messageContent(data);
  endWaiting();
  if (link) linkHandlers.open(link);
  return [
    analyticsSlice.actions.setAnalyticsEntryPoint(AnalyticsAppEntryPoint.NOTIFICATION),
    ...(page ? [notificationsSlice.actions.handleNotificationAction(page)] : []),
  ];
}

/** A notification that can't be processed is skipped, so that the stream continues. */
function answer(incoming: Incoming, state: AppState): Action[] {
  try {
    return [...takeIn(incoming, state), ...(incoming.wasOpened ? follow(incoming.notification) : [])];
  } catch (error) {
    logger.warn('[notifications] one was dropped', error);
    return [];
  }
}

export const checkNotificationsEpics = [
  /** Asks once whether the app may notify. The answer counts whenever it comes, and whoever has asked. */
  defineEpic('askToNotify', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    if (!pushToken.isPossible || demoSlice.selectors.getIsDemoMode(state)) return [];
    return untilSessionEnds(
      merge(
        PermissionsService.getInstance().answered$.pipe(
          filter(({ permission, status }) => permission === 'notifications' && status === 'granted'),
          map(() => authSlice.actions.retrieveFirebaseToken()),
        ),
        silently(defer(() => PushLocalNotificationService.getInstance().startService())),
      ),
    );
  }),

  defineEpic('checkNotifications', sessionStarted, 'latest', (_, __, getState) => {
    const service = NotificationService.getInstance();
    return untilSessionEnds(
      merge(
        from(service.prepareChannel()).pipe(ignoreElements()),
        // Asynchronous, since a session starts by opening the home: the page of the notification that launched the app
        // has to come after it.
        service.notifications$.pipe(
          observeOn(asyncScheduler),
          mergeMap((incoming) => answer(incoming, getState())),
        ),
      ),
    );
  }),
];
