/*
 * Hands over the address as a function, so it's looked up when a socket is opened, not while this
 * module loads.
 */
import { env } from '@/app/core/rootConfig';
import { remoteRadios } from './remoteRadios';

export const nearby = remoteRadios(() => env.NEARBY_URL);
