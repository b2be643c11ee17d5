/*
 * Where there's no address bar, reading gives the root path and showing does nothing.
 */
import type { PageAddress } from './types';

export const pageAddress: PageAddress = { read: () => '/', show: () => {} };
