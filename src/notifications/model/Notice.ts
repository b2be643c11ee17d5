import type { NotificationAction } from './NotificationAction';

/** How a notice is shown; without a type it's a toast. The values are defined by the service. */
export const UiType = { POPUP: 'POPUP', IMMERSIVE_POPUP: 'IMMERSIVE_POPUP' } as const;
export type UiType = keyof typeof UiType;

/** A notice from the cloud or from the app itself. Its texts are text keys or plain texts. */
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
  /** The names of the appliance and of the person that it's about. */
  userInfo?: { applianceNickname?: string; personName?: string };

  title?: string;
  titleKey?: string;
  message?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  checkboxLabel?: string;
  confirmAction?: NotificationAction;
  cancelAction?: NotificationAction;
  /** Dispatched before the confirm action if the checkbox is ticked. */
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
