/*
 * Builds the client for the recipes service. Its demo answers are put together from three modules,
 * for guided cooking, the camera and recipes, and recipeTexts is imported only for its side
 * effects.
 */
import { defineMicroservice } from '../defineMicroservice';
import { hobsEndpoints } from '../model/hobsEndpoints';
import './recipes/recipeTexts';

export const HobsMicroservice = defineMicroservice({
  service: 'recipes',
  contentType: 'application/json; charset=utf-8',
  endpoints: hobsEndpoints,
  // Where two modules answer the same endpoint, the later one wins.
  demo: async () => ({
    ...(await import('./HobsDemoAnswers')).hobsDemoAnswers,
    ...(await import('./camera/cameraDemoAnswers')).cameraDemoAnswers,
    ...(await import('./recipes/recipesDemoAnswers')).recipesDemoAnswers,
  }),
});
