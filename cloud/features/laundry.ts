/*
 * Serves the snap endpoints without passing any handlers of its own.
 */
import { snapEndpoints } from '@/services/model/snapEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({
  clients: [serve('snap', snapEndpoints)],
});
