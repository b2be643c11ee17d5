import type { Action } from '@reduxjs/toolkit';
import { asyncScheduler, from, ignoreElements, merge, mergeMap, observeOn } from 'rxjs';
import {
  filterCardsByPriority,
  filterOutCanceledCards,
  sortCards,
  type RemoteMonitoringCard,
} from '@/account/model/remoteMonitoringCards';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { sessionStarted } from '@/app/core/session';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { analyticsSlice, AnalyticsAppEntryPoint } from '@/app/frame/analytics/state/analyticsSlice';
import { linkHandlers } from '@/app/frame/deep-links/linkHandlers';
import type { ReceivedNotification } from '@/platform/notifications/types';
import { configSlice } from '@/services/configuration/state/configSlice';
import { messageContent } from './model/messageContent';
import { isRemoteMessage, NotificationService, type Incoming } from './NotificationService';
import { notificationsSlice } from './state/notificationsSlice';

/** The installers of whom the person has to know. */
const cardsOf = (received: unknown) =>
  Array.isArray(received)
    ? filterCardsByPriority(sortCards(filterOutCanceledCards(received as RemoteMonitoringCard[])))
    : undefined;

/** The cloud has something new to tell: the app's own pages show it. */
function takeIn({ notification, wasOpened }: Incoming): Action[] {
  if (!isRemoteMessage(notification)) return [];
  const { notice, action, link, remoteMonitoring } = messageContent(notification.data);
  const cards = cardsOf(remoteMonitoring);
  const isAnswered = wasOpened && !!(action ?? link);
  return [
    notificationsSlice.actions.retrieveNotifications({ noLoader: true }),
    ...(notice && !isAnswered ? [notificationsSlice.actions.storeActiveNotification(notice)] : []),
    ...(cards ? [configSlice.actions.setRemoteMonitoring({ payload: { cards } })] : []),
  ];
}

/** The person wants what the notification is about. */
function follow({ data }: ReceivedNotification): Action[] {
  const { action, link } = messageContent(data);
  if (!action && link) linkHandlers.open(link);
  return [
    analyticsSlice.actions.setAnalyticsEntryPoint(AnalyticsAppEntryPoint.NOTIFICATION),
    ...(action ? [notificationsSlice.actions.handleNotificationAction(action)] : []),
  ];
}

/** One that can't be made sense of is dropped, and the next one counts again. */
function answer({ notification, wasOpened }: Incoming): Action[] {
  try {
    return [...takeIn({ notification, wasOpened }), ...(wasOpened ? follow(notification) : [])];
  } catch (error) {
    logger.warn('[notifications] one was dropped', error);
    return [];
  }
}

export const checkNotificationsEpics = [
  defineEpic('checkNotifications', sessionStarted, 'latest', () => {
    const service = NotificationService.getInstance();
    return untilSessionEnds(
      merge(
        from(service.prepareChannel()).pipe(ignoreElements()),
        // A session begins with the home. What has launched the app comes on top of it.
        service.notifications$.pipe(observeOn(asyncScheduler), mergeMap(answer)),
      ),
    );
  }),
];
