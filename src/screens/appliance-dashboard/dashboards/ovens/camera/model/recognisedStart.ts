import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { requestOf, type CommandPayload, type SendCommandRequest } from '@/appliances/model/CommandPayload';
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

/** With a probe the time is only an upper limit. */
export function getPrTimeForTolviRecipesWithProbe(program: CommandDefinition | undefined, recipe: RecipeRecord) {
  const { typology = '', enumValues, defaultValue, fixedValue } = program?.parameters?.prTime ?? {};
  const byTypology: Record<string, string | number | undefined> = {
    enum: enumValues?.[0],
    range: defaultValue,
    fixed: fixedValue,
  };
  return String(byTypology[typology] ?? recipe.cookingTime ?? '');
}

interface ProbeStart {
  probe: ChosenProbe | null | undefined;
  selectedProgram: CommandDefinition | undefined;
  payload: CommandPayload;
  recipeDetails: RecipeRecord;
}

/** Starts a recognised recipe without opening its settings. `start` sends the command and opens the dashboard. */
export function startTolvitasteRecipeWithProbe(
  { probe, selectedProgram, payload, recipeDetails }: ProbeStart,
  start: (request: SendCommandRequest) => void,
) {
  const prTime = getPrTimeForTolviRecipesWithProbe(selectedProgram, recipeDetails);
  const timed = { ...payload, parameters: { ...payload.parameters, prTime } };
  start(requestOf(asAssistedCooking(withChosenProbe(timed, probe))));
}
