import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { offerOf } from '@/appliances/model/offers';
import type { OwnRecipeDraft, OwnRecipeStep } from '@/services/model/records/Recipe';
import type { JollyFunction } from '../../../ovens/model/JollyPackage';
import type { EditorStep, RecipeDraft } from './RecipeDraft';

type Programs = ApplianceCommands['startProgram'];
type NewFunction = Omit<JollyFunction, 'id'>;
type StoredStep = OwnRecipeStep & { prTime?: string | number; tempSel?: string | number };

/** The probes that the oven detects. */
export interface ProbeIds {
  idAvailableProbe1?: string;
  idAvailableProbe2?: string;
}

/** A step without a temperature stays cold. */
export function getPreheatStatus(program: CommandDefinition | undefined, { preheatStatus, temperature }: EditorStep) {
  const offer = temperature ? offerOf(program?.parameters?.preheatStatus) : [];
  return String((String(preheatStatus) === '0' ? offer[0] : offer.at(-1)) ?? 0);
}

function storedSteps({ listRecipe, isProbeSelected }: RecipeDraft, programs: Programs, isHob: boolean) {
  return listRecipe.map((step): OwnRecipeStep => {
    const program = programs?.[step.cookingProgram ?? ''];
    const { prCode, prPosition } = program?.parameters ?? {};
    return {
      ...step,
      ...(!isHob && { prCode: String(prCode?.fixedValue ?? ''), prPosition: String(prPosition?.fixedValue ?? '') }),
      // With the probe no duration is shown. One from before would end the step while the core is still raw.
      ...(!isHob && isProbeSelected && { duration: 0 }),
      probe: Number(isProbeSelected),
      tempSelEmployedProbe1: step.temperatureTargetProbe,
      preheatStatus: getPreheatStatus(program, step),
    };
  });
}

/** The request body for storing a recipe in the cloud. */
export const recipeBody = (
  draft: RecipeDraft,
  { applianceTypeName, seriesVersion, series }: Pick<Appliance, 'applianceTypeName' | 'seriesVersion' | 'series'>,
  programs: Programs,
): OwnRecipeDraft => ({
  applianceType: applianceTypeName,
  seriesVersion: seriesVersion || series,
  recipeName: draft.name,
  steps: storedSteps(draft, programs, applianceTypeName === 'IH'),
});

/** Converts a step to the oven's field names. */
function ovenStep(step: StoredStep, probes: ProbeIds) {
  const withProbe = Number(step.probe) === 1;
  return {
    note: step.note ?? '',
    prCode: String(step.prCode),
    prTime: String(step.duration ?? step.prTime ?? 0),
    prPosition: String(step.prPosition),
    tempSel: String(step.temperature ?? step.tempSel ?? 0),
    probe: String(step.probe ?? 0),
    tempSelEmployedProbe1: String(withProbe ? (step.tempSelEmployedProbe1 ?? step.temperature ?? 0) : 0),
    tempSelEmployedProbe2: '0',
    idEmployedProbe1: (withProbe && probes.idAvailableProbe1) || '',
    idEmployedProbe2: (withProbe && probes.idAvailableProbe2) || '',
  };
}

/** Converts a recipe from the cloud to a function for the oven. */
export const functionOfRecipe = (name: string, steps: readonly StoredStep[], probes: ProbeIds): NewFunction => ({
  name,
  preheatStatus: String(steps[0]?.preheatStatus || 0),
  steps: steps.map((step) => ovenStep(step, probes)),
});

/** Converts the editor's draft to a function for the oven. The editor's field names are kept beside the oven's. */
export const functionOfDraft = (draft: RecipeDraft, programs: Programs, probes: ProbeIds): NewFunction => ({
  name: draft.name,
  steps: storedSteps(draft, programs, false).map((step) => ({ ...step, ...ovenStep(step, probes), probe: step.probe })),
});
