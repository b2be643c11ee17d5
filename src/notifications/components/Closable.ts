import type { NotificationId } from '../model/NotificationIds';

/** What every notice on screen gets beside what its caller says. */
export interface Closable {
  uuid?: string;
  id?: NotificationId;
  /** Takes the notice off the queue. */
  onClose?: (uuid: string) => void;
}
