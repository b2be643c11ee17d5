/** The popups about the result of a command to a small appliance. */
export const PopupStatus = { PLAY: 'play', STOP: 'stop', ERROR: 'error' } as const;
export type PopupStatus = (typeof PopupStatus)[keyof typeof PopupStatus];
