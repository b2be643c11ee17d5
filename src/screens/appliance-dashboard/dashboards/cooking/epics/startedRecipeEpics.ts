/*
 * Reacts to commands that an appliance accepted and turns program starts into updates of the
 * recipe state. The three epics listen to the same action without depending on each other: one
 * stores the start of a recipe's step, one that of a multi-level meal, and one rewrites the last
 * recipes. Returning undefined leaves the state as it is.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipeIn } from '../lists/model/recipeEntries';
import { textId } from '../model/textId';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions, selectors } = hobsSlice;

/** Only an accepted start makes the recipe's page propose the next step. */
const noteStartedStep = defineEpic(
  'noteStartedStep',
  appliancesSlice.actions.commandAccepted,
  'sideBySide',
  ({ payload: { command } }) =>
    command.commandName === 'startProgram' && command.recipeId
      ? [recipesSlice.actions.storeStepStarted({ id: command.recipeId, at: Date.now() })]
      : undefined,
);

const noteStartedMeal = defineEpic(
  'noteStartedMeal',
  appliancesSlice.actions.commandAccepted,
  'sideBySide',
  ({ payload: { macAddress, command } }) =>
    command.commandName === 'startProgram' && command.ancillaryParameters?.multiLevelRecipes
      ? [recipesSlice.actions.storeMealStarted(macAddress)]
      : undefined,
);

/**
 * Adds a started recipe to the top of the last recipes at once. The cloud's list is only loaded when a dashboard opens.
 */
const noteStartedRecipe = defineEpic(
  'noteStartedRecipe',
  appliancesSlice.actions.commandAccepted,
  'sideBySide',
  ({ payload: { macAddress, command } }, state) => {
    // The slice holds the recipes of one owner, so a start on another appliance must not end up in
    // this list.
    if (command.commandName !== 'startProgram' || macAddress !== selectors.getRecipesOwner(state)) return undefined;
    const { recipeId, ancillaryParameters, timestamp } = command;
    // An own recipe's id goes before the command's recipeId, which counts only if textId yields
    // null or undefined.
    const id = textId(ancillaryParameters?.uCreateId) ?? recipeId;
    const last = selectors.getLastRecipes(state);
    const known = [selectors.getRecipeDetail(state), ...last.map(recipeIn)];
    const recipe = known.find((each) => each && each.idRef === id);
    const own = selectors.getUcreateRecipes(state).find((each) => each.id === id);
    // An own recipe that is neither open nor in the list is stored by its id alone. An id found
    // nowhere adds nothing.
    const started = recipe ? { recipe } : own && { id_ref: own.id };
    if (!started) return undefined;
    // Drops the earlier entry of the same recipe, so starting B turns A, B, C into B, A, C.
    // Entries without a recipe inside are compared by id_ref.
    const others = last.filter((entry) => (recipeIn(entry)?.idRef ?? entry.id_ref) !== id);
    return [actions.storeLastRecipes([{ ...started, timestamp }, ...others])];
  },
);

export const startedRecipeEpics = [noteStartedRecipe, noteStartedStep, noteStartedMeal];
