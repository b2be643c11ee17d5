/** Whether a room is currently heated or cooled. */
export const RoomMode = { HEAT: 'HEAT', COOL: 'COOL', OFF: 'OFF' } as const;
export type RoomMode = (typeof RoomMode)[keyof typeof RoomMode];
