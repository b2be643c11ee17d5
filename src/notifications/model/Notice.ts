import type { NotificationAction } from './NotificationAction';

/** How a notice asks for attention. One without is told by a toast. The service knows these words. */
export const UiType = { POPUP: 'POPUP', IMMERSIVE_POPUP: 'IMMERSIVE_POPUP' } as const;
export type UiType = keyof typeof UiType;

/** Something that the cloud, or the app itself, has to tell. Texts are keys or plain texts. */
export interface Notice {
  /** Its kind, such as "END_CYCLE". */
  type: string;
  uiType?: UiType;
  id?: string;
  macAddress?: string;
  /** The unit of an appliance that has several. */
  unit?: 'WM' | 'TD';
  series?: string;
  cluster?: string;
  deletable?: boolean;
  userInfo?: { applianceNickname?: string };

  title?: string;
  titleKey?: string;
  message?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  checkboxLabel?: string;
  confirmAction?: NotificationAction;
  cancelAction?: NotificationAction;
  /** Goes before the confirm action, where the box is ticked. */
  checkboxAction?: NotificationAction;

  /** Its entry in the history. */
  historyId?: string;
  historyTitle?: string;
  recipeId?: string;
  /** The recipe's step whose time is up, counted from 1. */
  timerStep?: number;
  /** The energy that a cycle has used. */
  kWh?: number;
}
