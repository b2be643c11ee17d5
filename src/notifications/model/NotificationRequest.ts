import type { ReactNode } from 'react';
import type { TutorialProps } from '@/_shared/blocks/tutorial/model/TutorialProps';
import type { PopupStandardProps } from '@/_shared/design-system/model/PopupStandardProps';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { GlyphName } from '@/media/icons/model/glyphs';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { ImmersivePopupProps } from './ImmersivePopupProps';
import type { NotificationId } from './NotificationIds';

export interface ToastMessageProps {
  message: ReactNode;
  icon?: GlyphName;
  /** Shown in place of an icon. */
  svg?: ReactNode;
  /** Puts the icon on a white circle. */
  iconWithBG?: boolean;
  /** A text instead of the cross of the close button. */
  buttonCloseText?: string;
  hideCloseButtonText?: boolean;
  toastColor?: string;
  /** Milliseconds; 5000 without it. */
  duration?: number;
  /** Called after the toast was closed, also by its timeout. */
  closeAction?: () => void;
  /** Offers to undo what the toast tells of. */
  undoAction?: () => void;
  onCloseWithTimeout?: () => void;
}

export interface ToastMessageV2Props {
  text: ReactNode;
  icon?: { name: IconMonochromeName; color?: string };
  /** Milliseconds; 5000 without it. */
  timeout?: number;
  /** A button before the one that closes. */
  action?: { label: string; onPress: () => void };
  closeAction?: () => void;
  isVisible?: boolean;
}

export interface ModalPopupProps {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  /** A text key. */
  confirmText?: string;
  hideCancelButton?: boolean;
  onConfirmClick?: () => void;
  onCancelClick?: () => void;
}

/** A page over everything, with its button at the foot. */
export interface FullScreenPopupProps {
  title?: string;
  description?: ReactNode;
  illustrationName?: IllustrationName;
  children?: ReactNode;
  buttonText?: string;
}

export interface TutorialPopupProps extends Omit<
  TutorialProps,
  'isVisible' | 'setIsVisible' | 'selectedIndex' | 'setSelectedIndex'
> {
  /** Called after the last page, and when the tutorial is closed before. */
  completeTutorial?: () => void;
  /** The last page's button. */
  confirmButtonAction?: () => void;
  /** Called when the tutorial is closed before the last page. */
  cancelButtonAction?: () => void;
  /** Called last in all cases. */
  onModalHide?: () => void;
}

/** The props of each kind of notification. */
export interface NotificationProps {
  toastMessage: ToastMessageProps;
  toastMessageV2: ToastMessageV2Props;
  immersivePopup: ImmersivePopupProps & { dontShowPopupAgainCheckboxVisible?: boolean };
  immersivePopupV2: Omit<PopupStandardProps, 'isVisible'>;
  tutorialPopup: TutorialPopupProps;
  modalPopup: ModalPopupProps;
  fullScreenPopup: FullScreenPopupProps;
  communicationServicePopup: FullScreenPopupProps;
}

export type NotificationKind = keyof NotificationProps;

export const NotificationTypes = {
  ToastMessage: 'toastMessage',
  ToastMessageV2: 'toastMessageV2',
  ImmersivePopup: 'immersivePopup',
  ImmersivePopupV2: 'immersivePopupV2',
  TutorialPopup: 'tutorialPopup',
  ModalPopup: 'modalPopup',
  FullScreenPopup: 'fullScreenPopup',
  CommunicationServicePopup: 'communicationServicePopup',
} as const satisfies Record<string, NotificationKind>;

/** Whether it's a toast or a snackbar, which close automatically. All others need a response. */
export const isBar = (kind: QueuedNotification['kind']) => kind === 'toastMessage' || kind === 'toastMessageV2';

type OfKind<Kind extends NotificationKind> = {
  /** A unique id, also when the same notification is shown again. */
  readonly uuid: string;
  readonly id: NotificationId;
  readonly kind: Kind;
  readonly props: NotificationProps[Kind];
  /** What `usePageNotification` closes it by. */
  readonly page?: string;
};

/** Reserves the place of a dialog that is rendered elsewhere: see `useTurn`. */
interface OwnDialog {
  readonly uuid: string;
  readonly id: '';
  readonly kind: 'ownDialog';
}

export type DrawnNotification = { [Kind in NotificationKind]: OfKind<Kind> }[NotificationKind];

/** A queued or visible notification. */
export type QueuedNotification = DrawnNotification | OwnDialog;

/** A notification that was created from data. */
export type NotificationRequest = {
  [Kind in NotificationKind]: {
    id: NotificationId;
    category?: string;
    notificationTypes: Kind;
    props: NotificationProps[Kind];
  };
}[NotificationKind];
