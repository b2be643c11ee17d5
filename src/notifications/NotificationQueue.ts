import type { NotificationId } from './model/NotificationIds';
import { isBar, type NotificationRequest, type QueuedNotification } from './model/notices';
import { uuid } from './model/uuid';

export type Notices = readonly QueuedNotification[];

/** "hidden" when the person has chosen not to see it again, so that it wasn't shown. */
export type PopupEnd = 'closed' | 'hidden';

export const barOf = (notices: Notices) => notices.find(({ kind }) => isBar(kind));
export const popupOf = (notices: Notices) => notices.find(({ kind }) => !isBar(kind));

/** Whether two bars have the same content, for example after repeated presses of a disabled button. */
const isSameBar = (one: QueuedNotification, other: QueuedNotification) =>
  one.id === other.id && barText(one) !== undefined && barText(one) === barText(other);

function barText(notice: QueuedNotification) {
  if (notice.kind === 'toastMessage') return notice.props.message;
  return notice.kind === 'toastMessageV2' ? notice.props.text : undefined;
}

/** The queue of notices, first in, first out. One bar and one popup can be visible at the same time. */
export class NotificationQueue {
  private notices: Notices = [];
  /** Popups for which `isVisible` hasn't resolved yet. */
  private readonly asked = new Set<QueuedNotification>();
  /** The callbacks for the end of each popup. */
  private readonly endings = new Map<string, (end: PopupEnd) => void>();
  private readonly listeners = new Set<() => void>();

  private readonly isVisible: (id: NotificationId) => Promise<boolean>;

  /** `isVisible` resolves to false for a popup that the person has hidden permanently. */
  constructor(isVisible: (id: NotificationId) => Promise<boolean>) {
    this.isVisible = isVisible;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getNotices = () => this.notices;

  /**
   * Adds a notice. A hidden popup doesn't change the queue, since callers push again after every change of it. Bars
   * aren't checked, so they are shown immediately.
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

  /** Whether the notice is queued or visible. */
  isPushed(id: NotificationId) {
    return [...this.asked, ...this.notices].some((notice) => notice.id === id);
  }

  /**
   * Reserves a place among the popups for a dialog that is rendered elsewhere. Returns the function that releases it.
   */
  readonly takeTurn = (dialog: string) => {
    this.set([...this.notices, { uuid: dialog, id: '', kind: 'ownDialog' }]);
    return () => this.set(this.notices.filter((notice) => notice.uuid !== dialog));
  };

  /** Removes the matching notices, except dialogs that are rendered elsewhere: they release their own place. */
  remove(isMeant: (notice: QueuedNotification) => boolean) {
    const isGone = (notice: QueuedNotification) => notice.kind !== 'ownDialog' && isMeant(notice);
    const gone = [...this.asked, ...this.notices].filter(isGone);
    for (const notice of gone) this.asked.delete(notice);
    if (this.notices.some(isGone)) this.set(this.notices.filter((notice) => !isGone(notice)));
    for (const notice of gone) this.end(notice, 'closed');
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
