import type { DrawerContentType } from './enrollmentHelp';

type Action = () => void;

/** Where a page's way back and its further actions stand. A subsystem may draw a kind of its own. */
export type HeaderKind =
  | 'DefaultHeader'
  | 'EnrollmentHeader'
  | 'AssistanceHeader'
  | 'LabelInventoryDrawer'
  | 'TabViewHeader';

export const HeaderTypes = { ENROLLMENT: 'ENROLLMENT', DOSIVANT: 'DOSIVANT' } as const;

/** What a header says and does. Which of it a kind reads is its own affair. */
export interface HeaderProps {
  /** A key, or a finished text. */
  title?: string;

  back?: boolean;
  withXClose?: boolean;
  leftAction?: Action;
  hideLeftAction?: boolean;
  isLeftIconBgRed?: boolean;
  rightAction?: Action;
  /** Empty for none. */
  rightIconName?: 'question-mark-circle' | 'x-close' | '';
  useNewDSHeader?: boolean;
  withShadow?: boolean;
  /** Forgets what was entered to add an appliance. */
  resetEnrollData?: boolean;

  onPressLeft?: Action;
  onPressRight?: Action;
  onPressInfo?: Action;
  backIcon?: 'x-close';
  /** Asks before the page is left. */
  confirmBack?: boolean;
  /** Whoever confirms goes back one page, not out of the flow. */
  goBack?: boolean;
  hideLeftSlot?: boolean;
  hideRightSlot?: boolean;
  /** The second button on the right. */
  hideDoubleRightSlot?: boolean;
  hideProgressBar?: boolean;
  isBgRed?: boolean;
  isBgRedModal?: boolean;
  headerType?: keyof typeof HeaderTypes;
  headerWithShadow?: boolean;
  drawerContentType?: DrawerContentType;
  hasDifferentTitleForTV?: boolean;
  subtitle?: string;
  /** Puts a heart in place of the help. */
  favorite?: Action;
  isFavorite?: boolean;
  /** Keys: of the help's first section, and of the question before leaving. */
  titleDrawer?: string;
  descriptionDrawer?: string;
  questionText?: string;
  subtitleDrawer?: string;
  confirmButton?: string;
  cancelButton?: string;
  /** After the question has been confirmed: beside leaving, and in its place. */
  onConfirmClick?: Action;
  onConfirmModalClick?: Action;

  drawerContent?: 'NEW_GARMENT';
  onConfirmModal?: Action;
  onClosePress?: Action;
  isBgWhite?: boolean;
  garmentDetailQuitModal?: boolean;
  showModal?: boolean;
}

export interface HeaderLook extends HeaderProps {
  kind: HeaderKind;
  /** While the page has a bar of its own in that place. */
  isHidden?: boolean;
  /** Off where a swipe back would lose something. */
  gestureEnabled?: false;
}

/** The parameters with which a page was opened. Anybody may have written them. */
export type PageParams = Readonly<Record<string, any>>;

/** The header of a route. It's asked anew whenever the parameters change. */
export type RouteHeader = (params: PageParams) => HeaderLook;
