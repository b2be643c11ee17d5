/** What has happened to a wine. `ADDED_ONE` is one more bottle of a wine that is there. */
export const WCEventType = { ADDED: 'ADDED', ADDED_ONE: 'ADDED_ONE', REMOVED: 'REMOVED', TASTED: 'TASTED' } as const;
export type WCEventType = keyof typeof WCEventType;

/** Why a wine cellar can't be driven. */
export const WCError = {
  ERROR: 'error',
  NOT_CONNECTED: 'not_connected',
  IS_OFF: 'is_off',
  IS_REMOTE_CONTROL_OFF: 'is_remote_control_off',
  NONE: 'none',
} as const;
export type WCError = (typeof WCError)[keyof typeof WCError];

export const BehavioralTutorialId = { ADD_WINE_TUTORIAL: 'addWineTutorial', PROFILATION: 'profilation' } as const;
export type BehavioralTutorialId = (typeof BehavioralTutorialId)[keyof typeof BehavioralTutorialId];
