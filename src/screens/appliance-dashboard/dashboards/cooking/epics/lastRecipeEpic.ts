/*
 * Reacts to an accepted start command by rebuilding the list of last recipes from what hobsSlice
 * already holds, without a request. Commands for an appliance other than the owner of the stored
 * recipes are ignored.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipeIn } from '../lists/model/recipeEntries';
import { textId } from '../model/textId';
import { hobsSlice } from '../state/hobsSlice';

const { actions, selectors } = hobsSlice;

/**
 * Adds a started recipe to the top of the last recipes at once. The cloud's list is only loaded when a dashboard opens.
 */
export const lastRecipeEpic = defineEpic(
  'noteStartedRecipe',
  appliancesSlice.actions.commandAccepted,
  'sideBySide',
  ({ payload: { macAddress, command } }, state) => {
    if (command.commandName !== 'startProgram' || macAddress !== selectors.getRecipesOwner(state)) return undefined;
    const { recipeId, ancillaryParameters, timestamp } = command;
    // For a person's own recipe, uCreateId takes precedence over the command's recipeId.
    const id = textId(ancillaryParameters?.uCreateId) ?? recipeId;
    const last = selectors.getLastRecipes(state);
    const known = [selectors.getRecipeDetail(state), ...last.map(recipeIn)];
    const recipe = known.find((each) => each && each.idRef === id);
    const own = selectors.getUcreateRecipes(state).find((each) => each.id === id);
    const started = recipe ? { recipe } : own && { id_ref: own.id };
    // A recipe found in none of the lists can't be shown, so the list stays as it is.
    if (!started) return undefined;
    // Starting B with the list A, B, C gives B, A, C.
    const others = last.filter((entry) => (recipeIn(entry)?.idRef ?? entry.id_ref) !== id);
    return [actions.storeLastRecipes([{ ...started, timestamp }, ...others])];
  },
);
