/*
 * In a browser, the Wi-Fi is the one that `nearby` provides.
 */
import { nearby } from '../nearby/nearby';
import type { Wifi } from './types';

export const wifi: Wifi = nearby.wifi;
