/*
 * Builds the client for the smartgrid service, with demo answers that are imported on request.
 */
import { defineMicroservice } from '../defineMicroservice';
import { smartgridEndpoints } from '../model/smartgridEndpoints';

export const SmartgridMicroservice = defineMicroservice({
  service: 'smartgrid',
  endpoints: smartgridEndpoints,
  demo: async () => (await import('./SmartgridDemoAnswers')).smartgridDemoAnswers,
});
