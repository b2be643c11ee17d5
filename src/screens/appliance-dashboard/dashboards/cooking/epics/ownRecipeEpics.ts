import { httpClients } from '@/services/httpClients';
import { hobsSlice } from '../state/hobsSlice';
import { cookingEpic } from './cookingEpic';
import { hobLoader } from './hobLoader';

const { actions, selectors } = hobsSlice;
const client = httpClients.hobsMicroservice;

export const ownRecipeEpics = [
  cookingEpic('sendCreateRecipe', {
    on: actions.createRecipe,
    request: 'ownRecipe',
    loader: hobLoader('NEW_RECIPE'),
    call: (data) => client.sendCreatedRecipe({ applianceType: data.applianceType, data }),
    store(recipe) {
      if (!recipe?.id) throw new Error('The recipe has been given no id');
      return [actions.storeUcreateRecipe(recipe)];
    },
  }),
  cookingEpic('editCreateRecipe', {
    on: actions.editUcreateRecipe,
    request: 'ownRecipe',
    call: (data, { macAddress, applianceType }) =>
      client.editCreatedRecipe({ macAddress, applianceType, recipeId: data.id, data }),
    store: ({ payload: stored }, { payload: sent }) => [actions.storeEditedRecipe({ ...sent, ...stored, id: sent.id })],
  }),
  cookingEpic('deleteUcreateRecipe', {
    on: actions.deleteUcreateRecipe,
    request: 'ownRecipe',
    call: (recipeId, { applianceType }) => client.deleteUcreateRecipe({ applianceType, recipeId }),
    store: (_, { payload, state }) => [
      actions.storeUcreateRecipe(selectors.getUcreateRecipes(state).filter(({ id }) => id !== payload)),
    ],
  }),
];
