import { createContext, use } from 'react';
import type { NotificationId } from './model/NotificationIds';
import {
  isBar,
  NotificationTypes,
  type NotificationKind,
  type NotificationProps,
  type NotificationRequest,
  type QueuedNotification,
} from './model/NotificationRequest';
import { barOf, popupOf, type NotificationQueue, type PopupEnd, type QueuedNotifications } from './NotificationQueue';

type Push = { readonly [Kind in NotificationKind]: (id: NotificationId, props: NotificationProps[Kind]) => void };

/** Shows notifications above every screen. It's a hook's result, so code outside components gets it from its caller. */
export interface Notifications extends Push {
  readonly send: (request: NotificationRequest) => void;
  /** Shows a popup and resolves when it's closed, for whatever reason. */
  readonly show: (popup: NotificationRequest) => Promise<PopupEnd>;
  readonly hideNotification: (uuid: string) => void;
  readonly closeNotificationsByTypeId: (id: NotificationId) => void;
  /** Whether it's queued or visible. Check this first where the same popup must not be shown twice. */
  readonly isAlreadyPushed: (id: NotificationId) => boolean;
  /** The visible notification; if a popup and a bar are visible, the popup. */
  readonly currentNotification: QueuedNotification | null;
  /** For `usePageNotification`: the same, with popups that `closePopupsOf` closes. */
  readonly ofPage: (page: string) => Notifications;
  /** Returns whether any were open or waiting. */
  readonly closePopupsOf: (page: string) => boolean;
  /** For `useTurn`. */
  readonly takeTurn: (uuid: string) => () => void;
  readonly hasTurn: (uuid: string) => boolean;
}

const pushWith = (send: Notifications['send']) =>
  Object.fromEntries(
    Object.values(NotificationTypes).map((kind) => [
      kind,
      (id: NotificationId, props: NotificationProps[NotificationKind]) =>
        send({ id, notificationTypes: kind, props } as NotificationRequest),
    ]),
  ) as Push;

/** Creates a new object for each state of the queue, so that components and effects that depend on it run again. */
export function notificationsOf(queue: NotificationQueue, queued: QueuedNotifications, page?: string): Notifications {
  const send = (request: NotificationRequest) => queue.push(request, undefined, page);
  return {
    ...pushWith(send),
    send,
    show: (popup) => new Promise((resolve) => queue.push(popup, resolve, page)),
    hideNotification: (uuid) => queue.remove((notification) => notification.uuid === uuid),
    closeNotificationsByTypeId: (id) => queue.remove((notification) => notification.id === id),
    isAlreadyPushed: (id) => queue.isPushed(id),
    currentNotification: popupOf(queued) ?? barOf(queued) ?? null,
    ofPage: (asking) => notificationsOf(queue, queued, asking),
    closePopupsOf: (left) =>
      queue.remove((notification) => 'page' in notification && notification.page === left && !isBar(notification.kind)),
    takeTurn: queue.takeTurn,
    hasTurn: (uuid) => popupOf(queued)?.uuid === uuid,
  };
}

const nothing = () => {};

const silent: Notifications = {
  ...pushWith(nothing),
  send: nothing,
  show: async () => 'closed',
  hideNotification: nothing,
  closeNotificationsByTypeId: nothing,
  isAlreadyPushed: () => false,
  currentNotification: null,
  ofPage: () => silent,
  closePopupsOf: () => false,
  takeTurn: () => nothing,
  hasTurn: () => true,
};

export const NotificationContext = createContext(silent);

export const useNotification = () => use(NotificationContext);
