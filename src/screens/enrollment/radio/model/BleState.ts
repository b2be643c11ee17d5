/** The state of the phone's Bluetooth. Only `PoweredOn` lets it work. */
export const BleState = {
  Unknown: 'Unknown',
  Resetting: 'Resetting',
  Unsupported: 'Unsupported',
  Unauthorized: 'Unauthorized',
  PoweredOff: 'PoweredOff',
  PoweredOn: 'PoweredOn',
} as const;
export type BleState = (typeof BleState)[keyof typeof BleState];
