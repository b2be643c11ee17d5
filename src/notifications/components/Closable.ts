import type { NotificationId } from '../model/NotificationIds';

/** The props that every visible notice gets in addition to its caller's. */
export interface Closable {
  uuid?: string;
  id?: NotificationId;
  /** Removes the notice from the queue. */
  onClose?: (uuid: string) => void;
}
