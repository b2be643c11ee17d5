import type { AppState } from '@/app/core/AppState';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activeApplianceStatus, getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Recipe } from '@/services/model/records/Recipe';
import { ZONES } from '../../hobs/model/zoneStatus';
import { hasProgram } from '../../ovens/dashboard/model/runningCommand';
import { DEFAULT_UCREATE_RECIPE_ID } from '../../ovens/model/vocabulary';
import { isActivityEndedCheck } from '../lists/model/isActivityEndedCheck';
import { recipeNumberOf } from '../model/recipePrograms';

const { getActiveAppliance } = appliancesSlice.selectors;

/** The running phases of toasters, kettles and blenders. */
const AT_WORK: readonly (Phase | undefined)[] = ['PROCESSING', 'HEATING', 'BLENDING'];

export function getIsAtWork(state: AppState) {
  const phase = activeApplianceStatus(state);
  return hasProgram(phase) || AT_WORK.includes(phase);
}

const reported = (state: AppState, name: 'recipeId' | `prCodeZ${number}`) =>
  getActiveApplianceLastShadowParameters(state)?.[name]?.parNewVal;

/** A hob reports the recipe's program code, other appliances report its number. */
export function getIsCookingRecipe(state: AppState, { idRef, prCode }: Pick<Recipe, 'idRef' | 'prCode'>) {
  if (getActiveAppliance(state)?.applianceTypeName === 'IH')
    return !!prCode && ZONES.some((zone) => reported(state, `prCodeZ${zone}`) === prCode);
  return getIsAtWork(state) && Number(reported(state, 'recipeId')) === Number(recipeNumberOf(idRef));
}

/** Appliances don't report which own recipe is cooking. A hob only reports that something is. */
export function getIsCookingOwnRecipe(state: AppState) {
  const { applianceTypeName, lastShadow } = getActiveAppliance(state) ?? {};
  if (applianceTypeName === 'IH') return !isActivityEndedCheck({ lastShadow, zone: ZONES.length }, true);
  return getIsAtWork(state) && reported(state, 'recipeId') === DEFAULT_UCREATE_RECIPE_ID;
}
