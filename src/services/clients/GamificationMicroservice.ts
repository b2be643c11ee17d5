/*
 * Builds the client for the gamification service, with a JSON content type that names UTF-8.
 */
import { defineMicroservice } from '../defineMicroservice';
import { gamificationEndpoints } from '../model/gamificationEndpoints';

export const GamificationMicroservice = defineMicroservice({
  service: 'gamification',
  contentType: 'application/json;charset=utf-8',
  endpoints: gamificationEndpoints,
});
