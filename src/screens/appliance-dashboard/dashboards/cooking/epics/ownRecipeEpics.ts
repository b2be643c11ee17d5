import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { hobsSlice } from '../state/hobsSlice';
import { cookingEpic } from './cookingEpic';
import { hobLoader } from './hobLoader';

const { actions, selectors } = hobsSlice;
const client = httpClients.hobsMicroservice;

/** The recipes come with the dashboard. */
const recipesOf = (macAddress: string) =>
  appliancesSlice.actions.initApplianceDashboard({ macAddress, allowedMapProgramsList: true });

export const ownRecipeEpics = [
  cookingEpic('sendCreateRecipe', {
    on: actions.createRecipe,
    order: 'sideBySide',
    loader: hobLoader('NEW_RECIPE'),
    call: (data) => client.sendCreatedRecipe({ applianceType: data.applianceType, data }),
    /** Without its id the recipe can't be opened, so the dashboard's recipes are read again. */
    store: (recipe, { asker: { macAddress } }) => [
      typeof recipe === 'object' && 'id' in recipe ? actions.storeUcreateRecipe(recipe) : recipesOf(macAddress),
    ],
    rereads: (_, state) => recipesOf(appliancesSlice.selectors.getActiveApplianceId(state) ?? ''),
  }),
  cookingEpic('editCreateRecipe', {
    on: actions.editUcreateRecipe,
    order: 'sideBySide',
    call: (data, { macAddress, applianceType }) =>
      client.editCreatedRecipe({ macAddress, applianceType, recipeId: data.id, data }),
    store: ({ payload: stored }, { payload: sent }) => [actions.storeEditedRecipe({ ...sent, ...stored, id: sent.id })],
  }),
  cookingEpic('deleteUcreateRecipe', {
    on: actions.deleteUcreateRecipe,
    order: 'sideBySide',
    call: (recipeId, { applianceType }) => client.deleteUcreateRecipe({ applianceType, recipeId }),
    store: (_, { payload, state }) => [
      actions.storeUcreateRecipe(selectors.getUcreateRecipes(state).filter(({ id }) => id !== payload)),
    ],
  }),
];
