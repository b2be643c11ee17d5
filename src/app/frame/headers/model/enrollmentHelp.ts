/** What a step of adding an appliance explains in its help drawer. */
const helpTopics = [
  'NEED_HELP',
  'NEED_HELP_CALL_OPERATOR',
  'NEED_HELP_WIFI_CREDENTIALS',
  'WIFI_PREPARATION',
  'CONNECTION_STATUS_ERROR',
  'TIMEOUT_ERROR',
  'ENROLLMENT_RESULT',
  'APPLIANCE_DATA',
  'APPLIANCE_CONNECTION',
] as const;
export type DrawerContentType = (typeof helpTopics)[number];
export const DrawerContentType = Object.fromEntries(helpTopics.map((name) => [name, name])) as {
  readonly [Name in DrawerContentType]: Name;
};

/** Which help an enrollment that went wrong needs. */
export const GuideHelpType = {
  FALLBACK: 'default',
  HELP_TUTORIAL_ENROLL_FAILED: 'enroll-failed',
  HELP_TUTORIAL_ENROLL_INSERT_SERIAL: 'enroll-insert-serial',
  HELP_TUTORIAL_APP_ALREADY_ENROLLED: 'appliance-already-enrolled',
  APPLIANCE_NOT_CONNECTED: 'appliance-not-connected',
} as const;
export type GuideHelpType = (typeof GuideHelpType)[keyof typeof GuideHelpType];
