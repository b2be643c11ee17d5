import { defineMicroservice } from '../defineMicroservice';
import { hobsEndpoints } from '../model/hobsEndpoints';

export const HobsMicroservice = defineMicroservice({
  service: 'recipes',
  contentType: 'application/json; charset=utf-8',
  endpoints: hobsEndpoints,
  demo: async () => (await import('./HobsDemoAnswers')).hobsDemoAnswers,
});
