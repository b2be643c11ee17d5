import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ProgramCommand } from '@/programs/engine/model/ProgramCommand';
import type { Recipe } from '@/services/model/records/Recipe';
import { getOVpayload } from '../../ovenPayloads';

/**
 * The start command of a draft for the active oven, with the recipe's name and number. Without a recipe it's a standard
 * program.
 */
export function preparedPayload(state: AppState, draft: ProgramCommand, recipe?: Recipe) {
  const oven = appliancesSlice.selectors.getActiveAppliance(state);
  if (!oven) return undefined;
  const commands = getActiveApplianceCommands(state);
  // The food is already in the oven, so no notification is needed when it's hot.
  const unheated = draft.command.parameters.preheatStatus ? { preheatStatus: '0' } : {};
  if (!recipe) return getOVpayload(draft, 'startProgram', commands, oven, {}, unheated, false, '', true);
  const extras = { ...unheated, recipeId: recipe.idRef.replace(/#.*/, '') };
  return getOVpayload(draft, 'startProgram', commands, oven, {}, extras, true, translate(recipe.title));
}
