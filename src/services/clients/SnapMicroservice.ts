/*
 * Builds the client for the snap service, with demo answers imported on request.
 */
import { defineMicroservice } from '../defineMicroservice';
import { snapEndpoints } from '../model/snapEndpoints';

export const SnapMicroservice = defineMicroservice({
  service: 'snap',
  endpoints: snapEndpoints,
  demo: async () => (await import('./SnapDemoAnswers')).snapDemoAnswers,
});
