import { createContext, use, type ReactNode } from 'react';
import type { NotificationId } from './model/NotificationIds';
import {
  NotificationTypes,
  type NoticeKind,
  type NoticeProps,
  type NotificationRequest,
  type QueuedNotification,
} from './model/notices';
import { barOf, currentOf, popupOf, type NotificationQueue, type Notices, type PopupEnd } from './NotificationQueue';

type Push = { readonly [Kind in NoticeKind]: (id: NotificationId, props: NoticeProps[Kind]) => void };

/** Shows notices above every screen. Code that is no component gets it from the component that calls it. */
export interface Notifications extends Push {
  readonly send: (request: NotificationRequest) => void;
  /** Sends a popup, and tells when it's gone, however it went. */
  readonly show: (popup: NotificationRequest) => Promise<PopupEnd>;
  readonly clearNotifications: () => void;
  readonly hideNotification: (uuid: string) => void;
  readonly hideCurrentNotification: () => void;
  readonly closeNotificationsByTypeId: (id: NotificationId) => void;
  readonly isCurrentNotification: (id: NotificationId) => boolean;
  /** Whether it waits or is on screen. Ask first where the same popup must not come twice. */
  readonly isAlreadyPushed: (id: NotificationId) => boolean;
  readonly currentNotification: QueuedNotification | null;
  /** Renews the content of the popup on screen. */
  readonly updateCurrentNotificationChildren: (children: ReactNode) => void;
}

const pushWith = (send: Notifications['send']) =>
  Object.fromEntries(
    Object.values(NotificationTypes).map((kind) => [
      kind,
      (id: NotificationId, props: NoticeProps[NoticeKind]) =>
        send({ id, notificationTypes: kind, props } as NotificationRequest),
    ]),
  ) as Push;

/** A new object for each state of the queue, so that components and effects which ask it do so again. */
export function notificationsOf(queue: NotificationQueue, notices: Notices): Notifications {
  const send = (request: NotificationRequest) => queue.push(request);
  return {
    ...pushWith(send),
    send,
    show: (popup) => new Promise((resolve) => queue.push(popup, resolve)),
    clearNotifications: () => queue.remove(() => true),
    hideNotification: (uuid) => queue.remove((notice) => notice.uuid === uuid),
    hideCurrentNotification: () => {
      const current = currentOf(queue.getNotices());
      queue.remove((notice) => notice === current);
    },
    closeNotificationsByTypeId: (id) => queue.remove((notice) => notice.id === id),
    isCurrentNotification: (id) => [popupOf, barOf].some((find) => find(queue.getNotices())?.id === id),
    isAlreadyPushed: (id) => queue.isPushed(id),
    currentNotification: currentOf(notices),
    updateCurrentNotificationChildren: (children) => queue.setChildren(children),
  };
}

const nothing = () => {};

export const NotificationContext = createContext<Notifications>({
  ...pushWith(nothing),
  send: nothing,
  show: async () => 'closed',
  clearNotifications: nothing,
  hideNotification: nothing,
  hideCurrentNotification: nothing,
  closeNotificationsByTypeId: nothing,
  isCurrentNotification: () => false,
  isAlreadyPushed: () => false,
  currentNotification: null,
  updateCurrentNotificationChildren: nothing,
});

export const useNotification = () => use(NotificationContext);
