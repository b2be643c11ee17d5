import type { ReactNode } from 'react';
import type { NotificationId } from './model/NotificationIds';
import { isBar, type NotificationRequest, type QueuedNotification } from './model/notices';
import { uuid } from './model/uuid';

export type Notices = readonly QueuedNotification[];

/** "hidden" when the person has chosen not to see it again, so that it never showed. */
export type PopupEnd = 'closed' | 'hidden';

export const barOf = (notices: Notices) => notices.find(({ kind }) => isBar(kind));
export const popupOf = (notices: Notices) => notices.find(({ kind }) => !isBar(kind));
export const currentOf = (notices: Notices) => popupOf(notices) ?? barOf(notices) ?? null;

/** Two bars that say the same, as when a button that can't help is pressed again and again. */
const isSameBar = (one: QueuedNotification, other: QueuedNotification) =>
  one.id === other.id && barText(one) !== undefined && barText(one) === barText(other);

function barText(notice: QueuedNotification) {
  if (notice.kind === 'toastMessage') return notice.props.message;
  return notice.kind === 'toastMessageV2' ? notice.props.text : undefined;
}

/**
 * The notices of the app, first come, first shown. One bar and one popup may be on screen together; "the current one"
 * is then the popup.
 */
export class NotificationQueue {
  private notices: Notices = [];
  /** Popups of which it isn't known yet whether the person wants to see them. */
  private readonly asked = new Set<QueuedNotification>();
  /** Who waits for the end of a popup. */
  private readonly endings = new Map<string, (end: PopupEnd) => void>();
  private readonly listeners = new Set<() => void>();

  private readonly isVisible: (id: NotificationId) => Promise<boolean>;

  /** `isVisible` tells whether the person still wants to see a popup. */
  constructor(isVisible: (id: NotificationId) => Promise<boolean>) {
    this.isVisible = isVisible;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getNotices = () => this.notices;

  /**
   * A popup that the person has hidden leaves no trace, since callers push again whenever the queue has changed. A bar
   * tells what has happened, and does so at once.
   */
  push({ id, notificationTypes: kind, props }: NotificationRequest, onEnd?: (end: PopupEnd) => void) {
    const notice = { uuid: uuid(), id, kind, props } as QueuedNotification;
    if (isBar(kind)) {
      if (!this.notices.some((known) => isSameBar(known, notice))) this.set([...this.notices, notice]);
      return;
    }
    this.asked.add(notice);
    if (onEnd) this.endings.set(notice.uuid, onEnd);
    void this.isVisible(id).then((isVisible) => {
      if (!this.asked.delete(notice)) return;
      if (isVisible) this.set([...this.notices, notice]);
      else this.end(notice, 'hidden');
    });
  }

  /** Whether the notice waits or is on screen. */
  isPushed(id: NotificationId) {
    return [...this.asked, ...this.notices].some((notice) => notice.id === id);
  }

  remove(isGone: (notice: QueuedNotification) => boolean) {
    const gone = [...this.asked, ...this.notices].filter(isGone);
    for (const notice of gone) this.asked.delete(notice);
    if (this.notices.some(isGone)) this.set(this.notices.filter((notice) => !isGone(notice)));
    for (const notice of gone) this.end(notice, 'closed');
  }

  setChildren(children: ReactNode) {
    const current = currentOf(this.notices);
    this.set(this.notices.map((notice) => (notice === current ? { ...notice, children } : notice)));
  }

  private end(notice: QueuedNotification, end: PopupEnd) {
    this.endings.get(notice.uuid)?.(end);
    this.endings.delete(notice.uuid);
  }

  private set(notices: Notices) {
    this.notices = notices;
    this.listeners.forEach((listener) => listener());
  }
}
