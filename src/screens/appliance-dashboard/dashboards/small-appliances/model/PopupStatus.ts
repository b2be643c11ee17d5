/** The popups with which a small appliance's dashboard answers a command. */
export const PopupStatus = { PLAY: 'play', STOP: 'stop', ERROR: 'error' } as const;
export type PopupStatus = (typeof PopupStatus)[keyof typeof PopupStatus];
