import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { stepProgramOf, type StepContext } from '../../../cooking/detail/model/stepPrograms';
import { getCookingProgramNameFromRecipe } from '../../model/programNames';

export interface ChosenProbe {
  idProbe: string | number;
}

const WHOLE_CAVITY = '3';

/** Marks the command that preheats the oven for a recognition, so that it can be identified later. */
export const PREHEAT_FAMILY = 'recognitionPreheat';

/** The oven's program for a recipe with the recipe's values, and the target core temperature. */
export function programOfRecognised(
  recipe: RecipeRecord,
  commands: ApplianceCommands | undefined,
  oven: Pick<StepContext, 'isVision' | 'cleaningType'>,
) {
  const step = recipe.steps?.find(({ cookingMode }) => cookingMode) ?? {};
  const own = stepProgramOf(step, recipe, { ...oven, isOnlyContent: false, isCooking: false });
  const parameters = { tempSel: own.temperature?.toString(), prTime: own.cookingTime?.toString() };
  const command = { programName: getCookingProgramNameFromRecipe(recipe, commands), parameters };
  return { selectedProgram: { command }, coreTemperature: own.probeTemperature };
}

/** Returns a copy of the command that uses the selected probe, if there is one. */
export function withChosenProbe(
  payload: CommandPayload,
  probe: ChosenProbe | false | null | undefined,
): CommandPayload {
  const id = probe ? String(probe.idProbe) : '';
  const zones = { zoneEmployedProbe1: WHOLE_CAVITY, zoneEmployedProbe2: WHOLE_CAVITY };
  return {
    ...payload,
    parameters: { ...payload.parameters, ...(id && { idEmployedProbe1: id, ...zones }) },
    ancillaryParameters: { ...payload.ancillaryParameters, ...(id && { probe: '1' }) },
  };
}

/** Returns a copy of the command that enables the camera's monitoring. */
export const asAssistedCooking = (payload: CommandPayload, now = Date.now()): CommandPayload => ({
  ...payload,
  recipeId: payload.parameters.recipeId,
  parameters: {
    ...payload.parameters,
    idEmployedProbe2: '0',
    assistedCookingStatus: '1',
    assistedCookingSession: String(Math.floor(now / 1000)),
  },
  ancillaryParameters: { ...payload.ancillaryParameters, programFamily: 'tolvitaste' },
});
