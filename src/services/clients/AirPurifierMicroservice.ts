/*
 * Ties the air purifier endpoints to a client whose demo answers are imported only when demo()
 * runs.
 */
import { defineMicroservice } from '../defineMicroservice';
import { airPurifierEndpoints } from '../model/airPurifierEndpoints';

export const AirPurifierMicroservice = defineMicroservice({
  service: 'airPurifier',
  endpoints: airPurifierEndpoints,
  demo: async () => (await import('./AirPurifierDemoAnswers')).airPurifierDemoAnswers,
});
