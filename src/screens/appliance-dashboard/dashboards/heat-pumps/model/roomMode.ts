/** What a room gets from the heat pump now. */
export const RoomMode = { HEAT: 'HEAT', COOL: 'COOL', OFF: 'OFF' } as const;
export type RoomMode = (typeof RoomMode)[keyof typeof RoomMode];
