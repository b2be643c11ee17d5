/*
 * Builds the client for hints and tips, which uses the config service.
 */
import { defineMicroservice } from '../defineMicroservice';
import { hintsEndpoints } from '../model/hintsEndpoints';

export const HintsTipsMicroservice = defineMicroservice({
  service: 'config',
  endpoints: hintsEndpoints,
  // The dynamic import loads the demo answers when this function is called.
  demo: async () => (await import('./HintsTipsDemoAnswers')).hintsTipsDemoAnswers,
});
