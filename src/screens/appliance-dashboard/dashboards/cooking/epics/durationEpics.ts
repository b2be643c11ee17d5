/*
 * Sends changes to the customised durations and reads them back for the active appliance. Updating
 * and resetting store nothing from their answers; only the reading fills recipesSlice, and only it
 * has a request key under which its state is tracked.
 */
import { httpClients } from '@/services/httpClients';
import { recipesSlice } from '../state/recipesSlice';
import { cookingEpic } from './cookingEpic';

const { actions } = recipesSlice;
const client = httpClients.hobsMicroservice;

/** This person's own cooking durations. The cloud reads the minutes from the appliance, so the request has none. */
export const durationEpics = [
  cookingEpic('updateUserHabitDurationEpic', {
    on: actions.updateHabitDurationAction,
    order: 'sideBySide',
    failureText: 'Error in update recipe habit duration epic',
    call({ recipeId, guidedCookingSelection, category = 'recipes' }, { macAddress }) {
      // Programs are identified by their guided cooking selection, everything else by the recipe
      // id. Without a category it counts as 'recipes', so a selection passed alone is ignored and
      // the id becomes an empty string.
      const id = (category === 'programs' ? guidedCookingSelection : recipeId) ?? '';
      return client.updateNewHabitForDuration({ id, macAddress, category });
    },
  }),
  cookingEpic('resetCustomDurationsRecipesEpic', {
    on: actions.resetCustomDurationsRecipesAction,
    order: 'sideBySide',
    loader: actions.setResetCustomDurationsHabitsRecipesLoading,
    failureText: 'Error in resetCustomDurationsRecipesEpic',
    call: ({ arrayItemsToDelete: recipeIdArray, category }, { macAddress }) =>
      client.resetCustomDurationHabit({ recipeIdArray, macAddress, category }),
  }),
  cookingEpic('getAllPersonalizedHabitsRecipesDurationEpic', {
    on: actions.getAllPersonalizedHabitsDurationAction,
    request: 'durations',
    loader: actions.setGetAllPersonalizedRecipesDurationHabitsLoading,
    failureText: 'Error in getAllPersonalizedHabitsRecipesDurationEpic',
    call: (category, { macAddress }) => client.getCustomisedHabitDurations(macAddress, category),
    // The category isn't taken from the answer but from the request, with the same default as in
    // the update. It's spread last, so it wins over a category in the durations.
    store: (durations, { payload: category = 'recipes', asker: { macAddress } }) => [
      actions.storeAllPersonalizedHabitsRecipesDurationAction({
        macAddress,
        dataRecipesCustomized: { ...durations, category },
      }),
    ],
  }),
];
