import { defineMicroservice } from '../defineMicroservice';
import { unifiedApiEndpoints } from '../model/unifiedApiEndpoints';

export const UnifiedApiMicroservice = defineMicroservice({
  service: 'unifiedApi',
  endpoints: unifiedApiEndpoints,
  demo: async () => (await import('./UnifiedApiDemoAnswers')).unifiedApiDemoAnswers,
});
