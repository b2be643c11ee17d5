import { AnalyticsScreen, MixpanelProgramSteps, MixpanelProgramType } from '@/app/frame/analytics/model/vocabulary';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { offerOf } from '@/appliances/model/offers';
import { programOf } from '../../../hobs/hobPayload';
import type { Hob } from '../../../hobs/model/Hob';
import type { HobProgram } from '../../../hobs/model/HobProgram';
import { DEFAULT_UCREATE_RECIPE_ID as recipeId, OWN_RECIPE_PROGRAM } from '../../../ovens/model/vocabulary';
import { getOVpayload } from '../../../ovens/ovenPayloads';
import { openCookingDraft, withProbeChoice } from '../../../ovens/programs/model/cookingDraft';
import { isAtOvenOnly } from '../../../ovens/programs/model/programFamilies';
import { getPreheatStatus } from '../model/recipeBodies';
import { MOST_STEPS, type EditorStep, type RecipeDraft } from '../model/RecipeDraft';

const HOB_PROGRAM = 'PROGRAMS.IH.IOT_U_CREATE';
const OWN_CODE = '102';

export type OpenRecipe = RecipeDraft & { id: string };

const namesOf = ({ id, name }: OpenRecipe) => ({ uCreateName: name, uCreateId: id });

const contextOf = ({ name, listRecipe }: OpenRecipe, mpProgramKey: string, originScreen: string) => ({
  originScreen,
  mpProgramKey,
  mpProgramName: name,
  mpProgramType: MixpanelProgramType.CUSTOM,
  mpProgramSteps: listRecipe.length > 1 ? MixpanelProgramSteps.MULTI : MixpanelProgramSteps.SINGLE,
});

export const hobContext = (recipe: OpenRecipe) => contextOf(recipe, HOB_PROGRAM, AnalyticsScreen.HOB_U_CREATE);

/** A step that ends by the probe gets the longest time that its phase offers, so that a probe that slips out ends it. */
function phaseValues(steps: readonly EditorStep[], offered: CommandDefinition['parameters']) {
  const phases = Array.from({ length: MOST_STEPS }, (_, place) => {
    const { power, duration, probeTemperature } = steps[place] ?? {};
    const longest = probeTemperature ? offerOf(offered?.[`prPhase${place + 1}_Time`]).at(-1) : undefined;
    const values = Object.entries({ Power: power, Time: longest ?? duration, Temp: probeTemperature });
    return values.map(([name, value = 0]) => [`prPhase${place + 1}_${name}`, String(value)] as const);
  });
  return Object.fromEntries(phases.flat());
}

/** The hob's program for own recipes. Under another name it's known by its code and its open phases. */
function hobProgramName({ programs = {} }: Hob) {
  if (programs[HOB_PROGRAM]) return HOB_PROGRAM;
  const takesPhases = (name: string) => {
    const parameters = programs[name]?.parameters;
    const { prCode = OWN_CODE } = mapCommandParameters(parameters);
    return prCode === OWN_CODE && offerOf(parameters?.prPhase2_Power).length > 1;
  };
  return Object.keys(programs).find(takesPhases) ?? HOB_PROGRAM;
}

/** The recipe as one program with a phase for each step; undefined if the hob doesn't support own recipes. */
export function hobProgram(recipe: OpenRecipe, hob: Hob): HobProgram | undefined {
  const probe = recipe.listRecipe.some(({ probeTemperature }) => probeTemperature);
  const programName = hobProgramName(hob);
  const offered = hob.programs?.[programName]?.parameters;
  const own = mapCommandParameters(offered);
  const { prCode = OWN_CODE, temp = '0', powerManagement = '0' } = own;
  const overrides = {
    prCode,
    temp,
    powerManagement,
    ...phaseValues(recipe.listRecipe, offered),
    probe: Number(probe),
    recipeId,
  };
  const program = programOf(hob, programName, { probe, overrides });
  return (
    program && { ...program, recipeId, ancillaryParameters: { ...program.ancillaryParameters, ...namesOf(recipe) } }
  );
}

interface Oven {
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'brand'>;
  commands: ApplianceCommands | undefined;
  options?: Record<string, string> | null;
  idProbe?: string;
}

/** A step that ends by the probe gets the longest duration that its program offers. */
function ovenStep(step: EditorStep, withProbe: boolean, { commands }: Oven) {
  const { prCode, prTime } = commands?.startProgram?.[step.cookingProgram ?? '']?.parameters ?? {};
  return {
    prCode: String(prCode?.fixedValue),
    // Without a temperature the step isn't heated. Left out, it would get the program's default.
    tempSel: String(step.temperature ?? 0),
    prTime: String((withProbe ? offerOf(prTime).at(-1) : step.duration) ?? 0),
    tempSelEmployedProbe1: String(withProbe ? step.temperatureTargetProbe : 0),
  };
}

/**
 * The recipe as one command that contains all steps. Without a program for own recipes the oven still cooks a single
 * step, by that step's program; undefined if it can't cook the recipe.
 */
export function ovenRequest(recipe: OpenRecipe, oven: Oven): SendCommandRequest | undefined {
  const { appliance, commands, options, idProbe } = oven;
  const [first, second] = recipe.listRecipe;
  const takesSteps = !!commands?.startProgram?.[OWN_RECIPE_PROGRAM];
  const programName = takesSteps || second ? OWN_RECIPE_PROGRAM : (first?.cookingProgram ?? '');
  const program = commands?.startProgram?.[programName];
  if (!program || !first || (!takesSteps && isAtOvenOnly(program))) return undefined;

  const steps = recipe.listRecipe.map((step) => ovenStep(step, recipe.isProbeSelected, oven));
  const probe = { target: Number(steps[0]?.tempSelEmployedProbe1), idProbe };
  const draft = withProbeChoice(openCookingDraft({ command: { programName } }, program), program, probe);
  const preheatStatus = getPreheatStatus(commands.startProgram?.[first.cookingProgram ?? ''], first);
  const extras = {
    recipeId,
    tempSel: first.temperature ?? 0,
    prTime: steps.reduce((sum, { prTime }) => sum + Number(prTime), 0),
    preheatStatus,
    ...(takesSteps && { steps: JSON.stringify(steps) }),
  };
  const payload = getOVpayload(draft, 'startProgram', commands, appliance, options, extras, false, recipe.name);
  const ancillaryParameters = { ...payload.ancillaryParameters, ...namesOf(recipe) };
  return {
    ...requestOf({ ...payload, recipeId, ancillaryParameters }),
    ...contextOf(recipe, OWN_RECIPE_PROGRAM, AnalyticsScreen.OV_U_CREATE),
  };
}
