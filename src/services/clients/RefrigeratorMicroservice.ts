/*
 * Builds the client for the refrigerator service, with demo answers that are imported when they
 * are asked for.
 */
import { defineMicroservice } from '../defineMicroservice';
import { refrigeratorEndpoints } from '../model/refrigeratorEndpoints';

export const RefrigeratorMicroservice = defineMicroservice({
  service: 'refrigerator',
  endpoints: refrigeratorEndpoints,
  demo: async () => (await import('./RefrigeratorDemoAnswers')).refrigeratorDemoAnswers,
});
