import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { OwnRecipeStep } from '@/services/model/records/Recipe';
import { firstSet, programNameOf, type ShownStep } from './cardRows';

/** A hob has five phases, and an oven's display shows no more. */
export const MOST_STEPS = 5;

export type EditorStep = Omit<OwnRecipeStep, 'prCode' | 'prPosition' | 'probe' | 'tempSelEmployedProbe1'>;

/** A recipe while it's edited. 0 in a step means that the value hasn't been chosen yet. */
export interface RecipeDraft {
  name: string;
  listRecipe: readonly EditorStep[];
  isProbeSelected: boolean;
}

/** A stored recipe from the cloud, or a function from the oven. */
export interface KeptRecipe {
  recipeName?: string;
  name?: string;
  preheatStatus?: string;
  steps?: readonly (ShownStep & { probe?: string | number })[];
}

export const EMPTY_STEP: EditorStep = { preheatStatus: '0', note: '' };

const COMPARED = [
  'note',
  'power',
  'probeTemperature',
  'duration',
  'temperature',
  'cookingProgram',
  'preheatStatus',
] as const;

export const objAreEqual = (one: EditorStep | undefined, other: EditorStep | undefined) =>
  one === other || (!!one && !!other && COMPARED.every((field) => one[field] === other[field]));

export const nameOf = (recipe: KeptRecipe | undefined) => recipe?.recipeName ?? recipe?.name ?? '';

/** Converts a stored recipe to the editor's field names. The cloud and the oven use different ones. */
export function draftOf(recipe: KeptRecipe | undefined, commands: ApplianceCommands | undefined): RecipeDraft {
  const steps = recipe?.steps ?? [];
  const preheats = (step: ShownStep, place: number) =>
    firstSet(step.temperature, step.tempSel) && firstSet(step.preheatStatus, place === 0 ? recipe?.preheatStatus : 0);
  const listRecipe = steps.map((step, place): EditorStep => ({
    cookingProgram: programNameOf(step, commands),
    temperature: firstSet(step.temperature, step.tempSel),
    duration: firstSet(step.duration, step.prTime),
    temperatureTargetProbe: firstSet(step.temperatureTargetProbe, step.tempSelProbe, step.tempSelEmployedProbe1),
    preheatStatus: String(preheats(step, place) ?? 0),
    note: step.note ?? '',
    power: firstSet(step.power),
    probeTemperature: firstSet(step.probeTemperature),
  }));
  return {
    name: nameOf(recipe),
    listRecipe: listRecipe.length > 0 ? listRecipe : [EMPTY_STEP],
    isProbeSelected: steps.some(({ probe }) => Number(probe) === 1),
  };
}
