/*
 * Turns a `retrieveRecipes` action into a request for that appliance type and stores the outcome
 * in the slice.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { contentsRecipesSlice } from './state/contentsRecipesSlice';

const { actions } = contentsRecipesSlice;

export const recipesEpic = requestEpic('retrieveContentsRecipes', {
  on: actions.retrieveRecipes,
  call: (applianceType) => httpClients.hobsMicroservice.sendFilters({ applianceType }),
  // An answer without an array counts as a failure; otherwise the carousel would have no list to
  // show.
  store: ({ recipes }, type) =>
    Array.isArray(recipes) ? actions.storeRecipes({ type, recipes }) : actions.storeFailure(type),
  onFailure: (_, type) => [actions.storeFailure(type)],
});
