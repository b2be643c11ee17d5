/** The entries of the dashboard's energy box. */
export const ECO_ITEM = {
  HOLIDAY_MODE: 'holiday_mode',
  DOOR_OPENINGS: 'door_openings',
  TIPS_HINTS: 'tips_hints',
} as const;
export type ECO_ITEM = (typeof ECO_ITEM)[keyof typeof ECO_ITEM];
