/** An entry of the notification history. */
export interface NotificationEntry {
  id?: string;
  /** ISO 8601. In the demo it's the id too. */
  date: string;
  readed: boolean;
  /** Text keys or plain texts. */
  title: string;
  message: string;
  macAddress?: string;
  /** The unit of an appliance that has several. */
  unit?: string;
}

export interface NotificationHistory {
  history: NotificationEntry[];
}

/** What an appliance may tell about. Further settings pass through unchanged. */
export interface NotificationSettings {
  missingSalt?: boolean;
  warnings?: boolean;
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
