/** The errors of an appliance that doesn't respond. */
export const ApplianceTimeoutErrors = {
  COMMAND_NOT_RECEIVED: 'COMMAND_NOT_RECEIVED',
  APPLIANCE_NOT_REACHED: 'APPLIANCE_NOT_REACHED',
  STATUS_CHANGE_TIMEOUT: 'STATUS_CHANGE_TIMEOUT',
} as const;
export type ApplianceTimeoutErrors = keyof typeof ApplianceTimeoutErrors;
