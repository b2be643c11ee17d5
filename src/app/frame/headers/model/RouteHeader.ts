import type { DrawerContentType } from './enrollmentHelp';

type Action = () => void;

/** The layout of a header's buttons. A subsystem may add a kind of its own. */
export type HeaderKind =
  | 'DefaultHeader'
  | 'EnrollmentHeader'
  | 'AssistanceHeader'
  | 'LabelInventoryDrawer'
  | 'TabViewHeader';

export const HeaderTypes = { ENROLLMENT: 'ENROLLMENT', DOSIVANT: 'DOSIVANT' } as const;

/** The content of a header. Each kind reads only some of these. */
export interface HeaderProps {
  /** A text key, or a finished text. */
  title?: string;
  /** A person has typed the title: it's never taken for a key. */
  isTitleTyped?: boolean;

  back?: boolean;
  withXClose?: boolean;
  leftAction?: Action;
  hideLeftAction?: boolean;
  rightAction?: Action;
  /** An empty string shows no icon. */
  rightIconName?: 'question-mark-circle' | 'x-close' | '';

  onPressLeft?: Action;
  onPressRight?: Action;
  onPressInfo?: Action;
  /** Asks before the page is left. */
  confirmBack?: boolean;
  /** After the confirmation, go back one page instead of leaving the flow. */
  goBack?: boolean;
  hideLeftSlot?: boolean;
  hideRightSlot?: boolean;
  /** The second button on the right. */
  hideDoubleRightSlot?: boolean;
  hideProgressBar?: boolean;
  headerType?: keyof typeof HeaderTypes;
  drawerContentType?: DrawerContentType;
  hasDifferentTitleForTV?: boolean;
  subtitle?: string;
  /** Shows a heart instead of the help button. */
  favorite?: Action;
  isFavorite?: boolean;
  /** Text keys: the title of the help's first section, and of the question before leaving. */
  titleDrawer?: string;
  descriptionDrawer?: string;
  questionText?: string;
  subtitleDrawer?: string;
  confirmButton?: string;
  cancelButton?: string;
  /**
   * Called after the question has been confirmed: `onConfirmClick` in addition to leaving, `onConfirmModalClick`
   * instead.
   */
  onConfirmClick?: Action;
  onConfirmModalClick?: Action;

  /** Closes the form for a new entry instead of going back. */
  drawerContent?: 'NEW_GARMENT';
  onConfirmModal?: Action;
  onClosePress?: Action;
  isBgWhite?: boolean;
}

export interface HeaderLook extends HeaderProps {
  kind: HeaderKind;
  /** While the page renders a bar of its own instead. */
  isHidden?: boolean;
  /** Disables the swipe back, where it would lose something. */
  gestureEnabled?: false;
}

/** The parameters with which a page was opened. They may come from a link, so nothing about them is certain. */
export type PageParams = Readonly<Record<string, any>>;

/** Returns the header of a route. It's called again whenever the parameters change. */
export type RouteHeader = (params: PageParams) => HeaderLook;
