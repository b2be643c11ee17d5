/*
 * Passes on the `ble` of `nearby` unchanged as the browser's Bluetooth.
 */
import { nearby } from '../nearby/nearby';
import type { Ble } from './types';

export const ble: Ble = nearby.ble;
