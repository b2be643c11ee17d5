import type { ReactNode } from 'react';
import type { TutorialProps } from '@/_shared/blocks/tutorial/model/TutorialProps';
import type { PopupStandardProps } from '@/_shared/design-system/model/PopupStandardProps';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { GlyphName } from '@/media/icons/model/glyphs';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { ImmersivePopupProps } from './ImmersivePopupProps';
import type { NotificationId } from './NotificationIds';

export interface ToastNotice {
  message: ReactNode;
  icon?: GlyphName;
  /** Shown in place of an icon. */
  svg?: ReactNode;
  /** Puts the icon on a white circle. */
  iconWithBG?: boolean;
  /** Stands in place of the cross that closes the toast. */
  buttonCloseText?: string;
  hideCloseButtonText?: boolean;
  toastColor?: string;
  /** Milliseconds; 5000 without it. */
  duration?: number;
  /** After the toast was closed, or has gone by itself. */
  closeAction?: () => void;
  /** Offers to undo what the toast tells of. */
  undoAction?: () => void;
  onCloseWithTimeout?: () => void;
}

export interface SnackbarNotice {
  text: ReactNode;
  icon?: { name: IconMonochromeName; color?: string };
  /** Milliseconds; 5000 without it. */
  timeout?: number;
  closeAction?: () => void;
  isVisible?: boolean;
}

export interface ModalNotice {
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
export interface FullScreenNotice {
  title?: string;
  description?: ReactNode;
  illustrationName?: IllustrationName;
  children?: ReactNode;
  buttonText?: string;
}

export interface TutorialNotice extends Omit<
  TutorialProps,
  'isVisible' | 'setIsVisible' | 'selectedIndex' | 'setSelectedIndex'
> {
  /** At the end, and when the tutorial is closed before. */
  completeTutorial?: () => void;
  /** The last page's button. */
  confirmButtonAction?: () => void;
  /** The tutorial is closed before its end. */
  cancelButtonAction?: () => void;
  /** Last of all, whichever way it goes. */
  onModalHide?: () => void;
}

/** What each kind of notice is told by its caller. */
export interface NoticeProps {
  toastMessage: ToastNotice;
  toastMessageV2: SnackbarNotice;
  immersivePopup: ImmersivePopupProps & { dontShowPopupAgainCheckboxVisible?: boolean };
  immersivePopupV2: Omit<PopupStandardProps, 'isVisible'>;
  tutorialPopup: TutorialNotice;
  modalPopup: ModalNotice;
  fullScreenPopup: FullScreenNotice;
  communicationServicePopup: FullScreenNotice;
}

export type NoticeKind = keyof NoticeProps;

export const NotificationTypes = {
  ToastMessage: 'toastMessage',
  ToastMessageV2: 'toastMessageV2',
  ImmersivePopup: 'immersivePopup',
  ImmersivePopupV2: 'immersivePopupV2',
  TutorialPopup: 'tutorialPopup',
  ModalPopup: 'modalPopup',
  FullScreenPopup: 'fullScreenPopup',
  CommunicationServicePopup: 'communicationServicePopup',
} as const satisfies Record<string, NoticeKind>;

/** Toasts and snackbars: bars that go by themselves. Everything else wants an answer. */
export const isBar = (kind: NoticeKind) => kind === 'toastMessage' || kind === 'toastMessageV2';

type OfKind<Kind extends NoticeKind> = {
  /** Tells one showing from another. */
  readonly uuid: string;
  readonly id: NotificationId;
  readonly kind: Kind;
  readonly props: NoticeProps[Kind];
  /** Replaces the content that the caller gave, while the notice is on screen. */
  readonly children?: ReactNode;
};

/** A notice that waits or is on screen. */
export type QueuedNotification = { [Kind in NoticeKind]: OfKind<Kind> }[NoticeKind];

/** A notice that rules have made from data. */
export type NotificationRequest = {
  [Kind in NoticeKind]: { id: NotificationId; category?: string; notificationTypes: Kind; props: NoticeProps[Kind] };
}[NoticeKind];
