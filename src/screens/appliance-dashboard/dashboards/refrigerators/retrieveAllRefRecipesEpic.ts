/*
 * Fetches the recipes for refrigerators through the hob service and stores them, while the request
 * state shared with cooking follows the progress.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { cookingRequestsSlice, type RequestState } from '../cooking/state/cookingRequestsSlice';
import { refrigeratorSlice } from './state/refrigeratorSlice';

const { retrieveAllRecipes, storeRefRecipes } = refrigeratorSlice.actions;
const mark = (is: RequestState) => cookingRequestsSlice.actions.setRequestState({ request: 'assistedRecipes', is });

export const retrieveAllRefRecipesEpic = requestEpic('retrieveAllRefRecipesEpic', {
  on: retrieveAllRecipes,
  call: () => httpClients.hobsMicroservice.sendFilters({ applianceType: 'REF' }, { limit: 100, offset: 0 }),
  store: ({ recipes }) => [storeRefRecipes(recipes), mark('done')],
  // Marks only the start. The end is marked by `store` or `onFailure`, so returning 'done' here
  // could hide a failure.
  loader: (isLoading) => (isLoading ? [mark('pending')] : []),
  onFailure: () => [mark('failed')],
});
