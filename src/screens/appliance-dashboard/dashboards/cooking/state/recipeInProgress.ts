import type { AppState } from '@/app/core/AppState';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import type { Phase } from '@/appliances/model/phases/Phase';
import {
  activeApplianceStatus,
  getActiveApplianceLastShadowParameters,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Recipe } from '@/services/model/records/Recipe';
import { isBusy, ZONES, zoneStatus } from '../../hobs/model/zoneStatus';
import { hasProgram, reportedProgram } from '../../ovens/dashboard/model/runningCommand';
import { DEFAULT_UCREATE_RECIPE_ID } from '../../ovens/model/vocabulary';
import { isActivityEndedCheck } from '../lists/model/isActivityEndedCheck';
import { recipesIn } from '../lists/model/recipeEntries';
import { getObjectByKey, recipeNumberOf } from '../model/recipePrograms';
import { hobsSlice } from './hobsSlice';

const { getActiveAppliance } = appliancesSlice.selectors;
const { getLastRecipes } = hobsSlice.selectors;

/** The running phases of toasters, kettles and blenders. */
const AT_WORK: readonly (Phase | undefined)[] = ['PROCESSING', 'HEATING', 'BLENDING'];

export function getIsAtWork(state: AppState) {
  const phase = activeApplianceStatus(state);
  return hasProgram(phase) || AT_WORK.includes(phase);
}

const getReportedRecipe = (state: AppState) => reportedProgram(getActiveAppliance(state)).recipeId;

/** The code of a hob recipe's program. Recipes in lists have it, others only name the program. */
export const getRecipeCode = (state: AppState, { prCode, prName }: Pick<Recipe, 'prCode' | 'prName'>) =>
  prCode ?? mapCommandParameters(getObjectByKey(getStartProgram(state), prName)?.parameters).prCode;

/** A hob reports the recipe's program code, other appliances report its number. */
export function getIsCookingRecipe(state: AppState, recipe: Pick<Recipe, 'idRef' | 'prCode' | 'prName'>) {
  if (getActiveAppliance(state)?.applianceTypeName !== 'IH')
    return getIsAtWork(state) && Number(getReportedRecipe(state)) === Number(recipeNumberOf(recipe.idRef));
  const code = getRecipeCode(state, recipe);
  const status = getActiveApplianceLastShadowParameters(state);
  const busy = ZONES.map((zone) => zoneStatus(status, zone)).filter(isBusy);
  if (!code || !busy.some(({ prCode }) => prCode === code)) return false;
  // Other recipes may have the same program: the one started last counts. Another coil may cook something else since.
  // Before the dashboard has been opened no start is known, and the program has to do.
  const last = recipesIn(getLastRecipes(state));
  const isPossible = (each: Recipe) => (getRecipeCode(state, each) ?? code) === code;
  return !!recipe.prCode || last.length === 0 || last.find(isPossible)?.idRef === recipe.idRef;
}

/** Appliances don't report which own recipe is cooking. A hob only reports that something is. */
export function getIsCookingOwnRecipe(state: AppState) {
  const { applianceTypeName, lastShadow } = getActiveAppliance(state) ?? {};
  if (applianceTypeName === 'IH') return !isActivityEndedCheck({ lastShadow, zone: ZONES.length }, true);
  return getIsAtWork(state) && getReportedRecipe(state) === DEFAULT_UCREATE_RECIPE_ID;
}
