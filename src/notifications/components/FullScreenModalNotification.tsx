import type { FullScreenNotice } from '../model/notices';
import type { Closable } from './Closable';
import { FullScreenModal } from './FullScreenModal';

export const FullScreenModalNotification = ({ uuid = '', onClose, ...page }: FullScreenNotice & Closable) => (
  <FullScreenModal {...page} closeModalPopup={() => onClose?.(uuid)} />
);

/** What the service itself has to tell; it looks the same. */
export const CommunicationServicePopupNotification = FullScreenModalNotification;
