/** Where one exchange with an appliance stands, in the order in which a successful one passes them. */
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
