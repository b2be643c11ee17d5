/** The type of error that the error page shows. */
export const ConnectionErrorStatusType = {
  BLE_ERROR: 'BLE_ERROR',
  USER_ERROR: 'USER_ERROR',
  WIFI_ERROR: 'WIFI_ERROR',
} as const;
export type ConnectionErrorStatusType = (typeof ConnectionErrorStatusType)[keyof typeof ConnectionErrorStatusType];

/** What the waiting page waits for. */
export const ConnectionWaitingStatusType = {
  WAITING_WIFI: 'WAITING_WIFI',
  WAITING_APPLIANCE: 'WAITING_APPLIANCE',
} as const;
export type ConnectionWaitingStatusType =
  (typeof ConnectionWaitingStatusType)[keyof typeof ConnectionWaitingStatusType];
