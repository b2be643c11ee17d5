/*
 * In browsers, geofencing compares followed positions while the page runs.
 */
import { followedFences } from './followedFences';
import type { Geofencing } from './types';

export const geofencing: Geofencing = followedFences;
