import type { ApplianceLink } from '../appliance-link/types';
import type { BleCalls, BleEvents } from '../ble/types';
import type { Wifi } from '../wifi/types';

/** The radios that the local cloud simulates for browsers, which can't use real ones for this. */
export interface Radios {
  ble: BleCalls;
  wifi: Wifi;
  link: ApplianceLink;
}

export interface RadioCall {
  id: number;
  radio: keyof Radios;
  name: string;
  args: unknown[];
}

export type RadioMessage =
  | { id: number; result?: unknown; error?: { message: string; code?: string } }
  | { event: keyof BleEvents; detail: unknown };
