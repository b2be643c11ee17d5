import type { FullScreenPopupProps } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { FullScreenModal } from './FullScreenModal';

export const FullScreenModalNotification = ({ uuid = '', onClose, ...page }: FullScreenPopupProps & Closable) => (
  <FullScreenModal {...page} closeModalPopup={() => onClose?.(uuid)} />
);

/** What the service itself has to tell; it looks the same. */
export const CommunicationServicePopupNotification = FullScreenModalNotification;
