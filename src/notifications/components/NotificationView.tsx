import type { ComponentType } from 'react';
import type { DrawnNotification, NoticeKind, NoticeProps } from '../model/notices';
import type { Closable } from './Closable';
import { CommunicationServicePopupNotification, FullScreenModalNotification } from './FullScreenModalNotification';
import { ImmersivePopupNotification } from './ImmersivePopupNotification';
import { ImmersivePopupNotificationV2 } from './ImmersivePopupNotificationV2';
import { ModalNotification } from './ModalNotification';
import { ToastMessageNotification } from './ToastMessageNotification';
import { ToastMessageNotificationV2 } from './ToastMessageNotificationV2';
import { TutorialNotification } from './TutorialNotification';

type Renderer<Kind extends NoticeKind> = ComponentType<NoticeProps[Kind] & Closable>;

const renderers: { [Kind in NoticeKind]: Renderer<Kind> } = {
  toastMessage: ToastMessageNotification,
  toastMessageV2: ToastMessageNotificationV2,
  immersivePopup: ImmersivePopupNotification,
  immersivePopupV2: ImmersivePopupNotificationV2,
  tutorialPopup: TutorialNotification,
  modalPopup: ModalNotification,
  fullScreenPopup: FullScreenModalNotification,
  communicationServicePopup: CommunicationServicePopupNotification,
};

interface NotificationViewProps {
  notice: DrawnNotification;
  onClose: (uuid: string) => void;
}

/** A notice on screen, drawn as its kind asks for. */
export function NotificationView({ notice, onClose }: NotificationViewProps) {
  const { uuid, id, kind, props } = notice;
  const Notice = renderers[kind] as ComponentType<object>;
  return <Notice {...props} {...{ uuid, id, onClose }} />;
}
