/*
 * Ties popups to an abort signal. The popup gets a callback that collects answers, and when the
 * queue reports its end, the first answer takes precedence over that end.
 */
import type { NotificationRequest } from '@/notifications/model/NotificationRequest';
import type { PopupEnd } from '@/notifications/NotificationQueue';
import type { Asking } from './askInTurn';

interface Popups {
  show: (popup: NotificationRequest) => Promise<PopupEnd>;
  closeNotificationsByTypeId: (id: NotificationRequest['id']) => void;
}

/** Popups that resolve exactly once, and are closed when the person leaves the page. */
export const popupsUntil =
  (left: AbortSignal, notifications: Popups): Asking['popup'] =>
  async <Answer>(build: (answer: (given: Answer) => void) => NotificationRequest) => {
    // A signal that is already aborted fires no further event, so the listener below would never
    // close this popup.
    if (left.aborted) return 'closed';
    const answers: Answer[] = [];
    const request = build((given) => void answers.push(given));
    const close = () => notifications.closeNotificationsByTypeId(request.id);
    left.addEventListener('abort', close);
    const end = await notifications.show(request);
    left.removeEventListener('abort', close);
    // One press may answer twice, for example when a button also completes the popup; later
    // answers are ignored.
    return answers[0] ?? end;
  };
