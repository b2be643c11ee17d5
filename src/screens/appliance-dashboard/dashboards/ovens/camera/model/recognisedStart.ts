import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { requestOf, type CommandPayload, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { stepProgramOf, type StepContext } from '../../../cooking/detail/model/stepPrograms';
import { getCookingProgramNameFromRecipe } from '../../model/programNames';

export interface ChosenProbe {
  idProbe: string | number;
}

const WHOLE_CAVITY = '3';

/** Marks the start with which an oven is heated for a recognition, and by which it's known again. */
export const PREHEAT_FAMILY = 'recognitionPreheat';

/** The oven's program for a recipe with the recipe's own values, and the temperature at which its core is done. */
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

/** A copy that cooks with the probe, where one is chosen. */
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

/** A copy that the oven's camera watches over. */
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

/** With a probe the time is only the longest that it may take. */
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

/** Starts a recognised recipe without its settings being looked at. `start` sends it and opens the dashboard. */
export function startTolvitasteRecipeWithProbe(
  { probe, selectedProgram, payload, recipeDetails }: ProbeStart,
  start: (request: SendCommandRequest) => void,
) {
  const prTime = getPrTimeForTolviRecipesWithProbe(selectedProgram, recipeDetails);
  const timed = { ...payload, parameters: { ...payload.parameters, prTime } };
  start(requestOf(asAssistedCooking(withChosenProbe(timed, probe))));
}
