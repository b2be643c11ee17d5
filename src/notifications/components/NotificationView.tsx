/*
 * Draws a notification by looking up the component for its `kind` in a table and handing it the
 * notification's own props, together with what it needs to close itself. The table's type asks for
 * an entry per kind, so a new `NotificationKind` doesn't compile until it has a renderer.
 */
import type { ComponentType } from 'react';
import type { DrawnNotification, NotificationKind, NotificationProps } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { CommunicationServicePopupNotification, FullScreenModalNotification } from './FullScreenModalNotification';
import { ImmersivePopupNotification } from './ImmersivePopupNotification';
import { ImmersivePopupNotificationV2 } from './ImmersivePopupNotificationV2';
import { ModalNotification } from './ModalNotification';
import { ToastMessageNotification } from './ToastMessageNotification';
import { ToastMessageNotificationV2 } from './ToastMessageNotificationV2';
import { TutorialNotification } from './TutorialNotification';

type Renderer<Kind extends NotificationKind> = ComponentType<NotificationProps[Kind] & Closable>;

const renderers: { [Kind in NotificationKind]: Renderer<Kind> } = {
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
  notification: DrawnNotification;
  onClose: (uuid: string) => void;
}

/** A notification on screen, drawn as its kind asks for. */
export function NotificationView({ notification, onClose }: NotificationViewProps) {
  const { uuid, id, kind, props } = notification;
  // The cast is needed because TypeScript can't tell that `props` belongs to the same `kind` as
  // the component found; the type of `renderers` vouches for the pairing.
  const Drawn = renderers[kind] as ComponentType<object>;
  // `uuid`, `id` and `onClose` come last, so they win over props of the same name.
  return <Drawn {...props} {...{ uuid, id, onClose }} />;
}
