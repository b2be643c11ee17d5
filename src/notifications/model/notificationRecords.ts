import type { Notice } from './Notice';

/** A notice as the history keeps it. */
export interface NotificationEntry extends Partial<Notice> {
  /** ISO 8601. In the demo it's the id too. */
  date: string;
  readed: boolean;
  /** Text keys or plain texts. */
  title: string;
  message: string;
}

/** The id of an entry for marking it as read and for deleting it. */
export const idOf = ({ id, date }: NotificationEntry) => id ?? date;

/** The entries of one day. */
export interface NotificationGroup {
  timestamp: string;
  data: readonly { data: NotificationEntry }[];
}

export interface NotificationHistory {
  history: NotificationEntry[];
}

/** What an appliance may tell about. Further settings pass through unchanged. */
export interface NotificationSettings {
  missingSalt?: boolean;
  warnings?: boolean;
  /** Reminds of a finished cycle when the person is at home again. */
  geoEndOfCycle?: boolean;
  /** Tells that a program has ended. The app obeys it itself, as the maker's cloud may not know it. */
  endOfCycle?: boolean;
  advancedDrinkAssistant?: boolean;
  dndOptions?: boolean;
  repeatShoppingListAlert?: boolean;
  completeShoppingListAlert?: boolean;
  deleteShoppingListAlert?: boolean;
  [setting: string]: unknown;
}

/** What can be done to several entries at once. The service knows these words. */
export const MultipleModeSelection = {
  DELETE: 'DELETE',
  SET_AS_READ: 'SET_AS_READ',
  SET_ALL_AS_READ: 'SET_ALL_AS_READ',
} as const;
export type MultipleModeSelection = keyof typeof MultipleModeSelection;

/** The warnings about low autodose tanks that the person has dismissed. */
export type AutodoseAlerts = Partial<Record<'detAndSoftAlert' | 'detergentAlert' | 'softnerAlert', boolean>>;

/** What the maker has to tell everybody. */
export interface ServiceCommunication {
  id?: string | number;
  title: string;
  description?: string;
}
