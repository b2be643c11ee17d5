/** The states of an exchange with an appliance, in the order of a successful one. */
export const BleEnrollState = {
  StandBy: 'StandBy',
  Connecting: 'Connecting',
  Connected: 'Connected',
  Writing: 'Writing',
  WaitingResponse: 'WaitingResponse',
  /** The appliance has answered. */
  Enrolled: 'Enrolled',
} as const;
export type BleEnrollState = (typeof BleEnrollState)[keyof typeof BleEnrollState];
