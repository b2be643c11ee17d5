import { createEmitter } from '@/app/core/createEmitter';
import type { NotificationId } from './model/NotificationIds';
import { isBar, type NotificationRequest, type QueuedNotification } from './model/NotificationRequest';
import { uuid } from './model/uuid';

export type QueuedNotifications = readonly QueuedNotification[];

/** "hidden" when the person has chosen not to see it again, so that it wasn't shown. */
export type PopupEnd = 'closed' | 'hidden';

export const barOf = (queued: QueuedNotifications) => queued.find(({ kind }) => isBar(kind));
export const popupOf = (queued: QueuedNotifications) => queued.find(({ kind }) => !isBar(kind));

/** Whether two bars have the same content, for example after repeated presses of a disabled button. */
const isSameBar = (one: QueuedNotification, other: QueuedNotification) =>
  one.id === other.id && barText(one) !== undefined && barText(one) === barText(other);

function barText(notification: QueuedNotification) {
  if (notification.kind === 'toastMessage') return notification.props.message;
  return notification.kind === 'toastMessageV2' ? notification.props.text : undefined;
}

/** The queue of notifications, first in, first out. One bar and one popup can be visible at the same time. */
export class NotificationQueue {
  private queued: QueuedNotifications = [];
  /** Popups for which `isVisible` hasn't resolved yet. */
  private readonly asked = new Set<QueuedNotification>();
  /** The callbacks for the end of each popup. */
  private readonly endings = new Map<string, (end: PopupEnd) => void>();
  private readonly changes = createEmitter();

  private readonly isVisible: (id: NotificationId) => Promise<boolean>;

  /** `isVisible` resolves to false for a popup that the person has hidden permanently. */
  constructor(isVisible: (id: NotificationId) => Promise<boolean>) {
    this.isVisible = isVisible;
  }

  readonly subscribe = this.changes.subscribe;

  readonly getQueued = () => this.queued;

  /**
   * Adds a notification. A hidden popup doesn't change the queue, since callers push again after every change of it. Bars
   * aren't checked, so they are shown immediately.
   */
  push({ id, notificationTypes: kind, props }: NotificationRequest, onEnd?: (end: PopupEnd) => void, page?: string) {
    const notification = { uuid: uuid(), id, kind, props, page } as QueuedNotification;
    if (isBar(kind)) {
      if (!this.queued.some((known) => isSameBar(known, notification))) this.set([...this.queued, notification]);
      return;
    }
    this.asked.add(notification);
    if (onEnd) this.endings.set(notification.uuid, onEnd);
    void this.isVisible(id).then((isVisible) => {
      if (!this.asked.delete(notification)) return;
      if (isVisible) this.set([...this.queued, notification]);
      else this.end(notification, 'hidden');
    });
  }

  /** Whether the notification is queued or visible. */
  isPushed(id: NotificationId) {
    return [...this.asked, ...this.queued].some((notification) => notification.id === id);
  }

  /**
   * Reserves a place among the popups for a dialog that is rendered elsewhere. Returns the function that releases it.
   */
  readonly takeTurn = (dialog: string) => {
    this.set([...this.queued, { uuid: dialog, id: '', kind: 'ownDialog' }]);
    return () => this.set(this.queued.filter((notification) => notification.uuid !== dialog));
  };

  /**
   * Removes the matching notifications, except dialogs that are rendered elsewhere: they release their own place. Returns
   * whether there were any.
   */
  remove(isMeant: (notification: QueuedNotification) => boolean) {
    const isGone = (notification: QueuedNotification) => notification.kind !== 'ownDialog' && isMeant(notification);
    const gone = [...this.asked, ...this.queued].filter(isGone);
    for (const notification of gone) this.asked.delete(notification);
    if (this.queued.some(isGone)) this.set(this.queued.filter((notification) => !isGone(notification)));
    for (const notification of gone) this.end(notification, 'closed');
    return gone.length > 0;
  }

  private end(notification: QueuedNotification, end: PopupEnd) {
    this.endings.get(notification.uuid)?.(end);
    this.endings.delete(notification.uuid);
  }

  private set(queued: QueuedNotifications) {
    this.queued = queued;
    this.changes.emit();
  }
}
