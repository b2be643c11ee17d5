import { translate } from '@/app/core/translate';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import type { Contents } from '../../../ovens/model/vocabulary';
import { offerFor, settingsOf, type Bounds } from '../../../ovens/options/model/cookingSettings';
import { openCookingDraft, takesProbe } from '../../../ovens/programs/model/cookingDraft';
import { connectedProbeTargets, temperatureCap } from '../../../ovens/programs/model/probeRules';
import { MOST_STEPS, type EditorStep, type RecipeDraft } from './RecipeDraft';

type Programs = ApplianceCommands['startProgram'];

/** What the steps of a recipe are validated against. */
export interface Oven {
  programs: Programs;
  isProbeSelected: boolean;
}

/** The values that a step's program allows. The highest temperature is lower with a probe, to protect it. */
export function boundsOf({ cookingProgram = '' }: EditorStep, { programs, isProbeSelected }: Oven): Bounds {
  const program = programs?.[cookingProgram];
  const probe = { supportsWiredProbe: false, isWiredProbeConnected: false };
  const cap = temperatureCap(openCookingDraft({}, program), program, { ...probe, withProbe: isProbeSelected });
  return { program, maxTemperatureFromProgramRules: cap, probeInfoProgramRules: connectedProbeTargets(program) };
}

function fits(setting: 'TEMPERATURE' | 'DURATION' | 'PROBE', value: number | undefined, bounds: Bounds) {
  const offer = offerFor(setting, bounds);
  return !!value && value >= (offer[0] ?? Infinity) && value <= (offer.at(-1) ?? 0);
}

function withProgram(step: EditorStep, cookingProgram: string, oven: Oven): EditorStep {
  if (!cookingProgram) return step;
  const bounds = boundsOf({ cookingProgram }, oven);
  return {
    ...step,
    cookingProgram,
    temperature: fits('TEMPERATURE', step.temperature, bounds) ? step.temperature : 0,
    duration: fits('DURATION', step.duration, bounds) ? step.duration : 0,
    preheatStatus:
      settingsOf(bounds).includes('PREHEAT') && !staysCold({ cookingProgram }, oven) ? step.preheatStatus : '0',
  };
}

const changes: { [Content in Contents]?: (step: EditorStep, value: string, oven: Oven) => EditorStep } = {
  PROGRAM: withProgram,
  PREHEAT: (step, preheatStatus) => ({ ...step, preheatStatus }),
  DURATION: (step, value) => ({ ...step, duration: Number(value) }),
  TEMPERATURE: (step, value) => ({ ...step, temperature: Number(value) }),
  PROBE: (step, value) => ({ ...step, temperatureTargetProbe: Number(value) }),
  TEMPERATURE_TARGET_PROBE: (step, value) => ({ ...step, temperatureTargetProbe: Number(value) }),
};

/**
 * Returns the step with a value from a drawer. A new program keeps the temperature and duration if it supports them.
 */
export const withValue = (step: EditorStep, content: Contents, value: string, oven: Oven) =>
  changes[content]?.(step, value, oven) ?? step;

/** Limits the steps' temperatures to what is allowed with or without the probe. */
export const withinProbeLimits = (steps: readonly EditorStep[], oven: Oven) =>
  steps.map((step) => {
    const limit = boundsOf(step, oven).maxTemperatureFromProgramRules;
    return limit && (step.temperature ?? 0) > limit ? { ...step, temperature: limit } : step;
  });

/** Not every program heats: some defrost with the fan alone, and have no temperature to choose. */
export function staysCold(step: EditorStep, oven: Oven) {
  const bounds = boundsOf(step, oven);
  // It may heat without a choice, by its default.
  const heats =
    settingsOf(bounds).includes('TEMPERATURE') || Number(mapCommandParameters(bounds.program?.parameters).tempSel) > 0;
  return !!bounds.program && !step.temperature && !heats;
}

function ovenStepProblem(step: EditorStep, oven: Oven) {
  const bounds = boundsOf(step, oven);
  if (!bounds.program) return 'PROGRAM';
  if (oven.isProbeSelected && !takesProbe(bounds)) return 'PROBE_PROGRAM';
  if (!staysCold(step, oven) && !fits('TEMPERATURE', step.temperature, bounds)) return 'TEMPERATURE';
  if (oven.isProbeSelected) return fits('PROBE', step.temperatureTargetProbe, bounds) ? undefined : 'CORE';
  return fits('DURATION', step.duration, bounds) ? undefined : 'DURATION';
}

const hobStepProblem = ({ power, duration, probeTemperature }: EditorStep) =>
  power && (duration || probeTemperature) ? undefined : 'POWER';

/** The translated reason why a recipe can't be cooked, if there is one. Steps are never dropped to make it fit. */
export function stepsProblem({ listRecipe, isProbeSelected }: RecipeDraft, programs: Programs, isHob: boolean) {
  if (isHob && listRecipe.length > MOST_STEPS) return translate('OWN_RECIPES.MOST_STEPS', { count: MOST_STEPS });
  const problems = listRecipe.map((step) =>
    isHob ? hobStepProblem(step) : ovenStepProblem(step, { programs, isProbeSelected }),
  );
  const place = problems.findIndex(Boolean);
  return place < 0 ? undefined : translate(`OWN_RECIPES.NEEDS.${problems[place]}`, { number: place + 1 });
}
