/** The results of the Wi-Fi steps. */
export const ConnectionStatusEnum = {
  CONNECTED: 'CONNECTED',
  CONNECTION_FAILED: 'CONNECTION_FAILED',
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
  UNAUTHORIZED: 'UNAUTHORIZED',
  APPLIANCE_ALREADY_ADDED_ON_YOUR_ACCOUNT: 'APPLIANCE_ALREADY_ADDED_ON_YOUR_ACCOUNT',
} as const;
export type ConnectionStatusEnum = (typeof ConnectionStatusEnum)[keyof typeof ConnectionStatusEnum];
