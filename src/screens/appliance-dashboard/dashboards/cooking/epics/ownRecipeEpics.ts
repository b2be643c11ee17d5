/*
 * Reads, creates, edits and deletes the recipes people have written themselves. Reading goes
 * through the dashboard service, limited to the one module that holds them, while the changes go
 * to the hobs service. After a successful change the store is updated directly, and
 * retrieveOwnRecipes is the way back to the service's list.
 */
import { EMPTY } from 'rxjs';
import { logger } from '@/app/core/logger';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { getModuleData } from '@/appliances/modules/model/moduleData';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { dashboardRows } from '../dashboardRows';
import { hobsSlice } from '../state/hobsSlice';
import { cookingEpic } from './cookingEpic';
import { hobLoader } from './hobLoader';

const { actions, selectors } = hobsSlice;
const client = httpClients.hobsMicroservice;

/**
 * Taking both from the same row keeps the requested module and the action that stores it in step.
 */
const { module, store } = dashboardRows.userRecipesModule;

export const ownRecipeEpics = [
  cookingEpic('retrieveOwnRecipes', {
    on: actions.retrieveOwnRecipes,
    // In the demo the store has the only copy. At home there's nobody to ask about: they come with the next dashboard.
    call: (_, { macAddress, applianceType }, state) =>
      !macAddress || demoSlice.selectors.getIsDemoMode(state)
        ? EMPTY
        : unlessChanged(
            httpClients.unifiedApiMicroservice.retrieveDashboard({ macAddress, applianceType, modules: [module] }),
          ),
    store({ modules }) {
      // A problem in the module's data is only logged; if no recipes come out of it, the stored
      // ones stay.
      const recipes = getModuleData(module, modules[module], (name, problem) => logger.warn(name, problem));
      return recipes ? [store(recipes)] : [];
    },
  }),
  cookingEpic('sendCreateRecipe', {
    on: actions.createRecipe,
    order: 'sideBySide',
    loader: hobLoader('NEW_RECIPE'),
    // The appliance type is the one in the recipe, not that of the active appliance.
    call: (data) => client.sendCreatedRecipe({ applianceType: data.applianceType, data }),
    /** Without its id the recipe can't be opened, so the recipes are read again. */
    store: (recipe) => [
      typeof recipe === 'object' && 'id' in recipe ? actions.storeUcreateRecipe(recipe) : actions.retrieveOwnRecipes(),
    ],
    rereads: () => actions.retrieveOwnRecipes(),
  }),
  cookingEpic('editCreateRecipe', {
    on: actions.editUcreateRecipe,
    order: 'sideBySide',
    call: (data, { macAddress, applianceType }) =>
      client.editCreatedRecipe({ macAddress, applianceType, recipeId: data.id, data }),
    // Fields from the answer win over the sent ones, but the id stays the sent one, so the edit
    // can't turn into another recipe.
    store: ({ payload: stored }, { payload: sent }) => [actions.storeEditedRecipe({ ...sent, ...stored, id: sent.id })],
    rereads: () => actions.retrieveOwnRecipes(),
  }),
  cookingEpic('deleteUcreateRecipe', {
    on: actions.deleteUcreateRecipe,
    order: 'sideBySide',
    call: (recipeId, { applianceType }) => client.deleteUcreateRecipe({ applianceType, recipeId }),
    // Filters the list as it is when the answer arrives, so a recipe added or deleted in the
    // meantime isn't undone.
    store: (_, { payload, state }) => [
      actions.storeUcreateRecipe(selectors.getUcreateRecipes(state).filter(({ id }) => id !== payload)),
    ],
    rereads: () => actions.retrieveOwnRecipes(),
  }),
];
