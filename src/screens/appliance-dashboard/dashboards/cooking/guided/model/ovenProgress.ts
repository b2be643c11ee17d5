import { Screen } from '@/app/core/Screen';
import type { Progress } from './Progress';

/** Each screen's place in a flow that begins with the probe, and in one that doesn't. */
const places: Partial<Record<string, readonly [number, number]>> = {
  [Screen.GuidedCookingProbeSelection]: [0, 0],
  [Screen.CookingTechnique]: [1, 0],
  [Screen.FoodTypeTolviProbe]: [2, 1],
  [Screen.MeatDonenessTolviProbe]: [3, 3],
  [Screen.SuggestedSpecialProgram]: [4, 3],
};
const DONENESS = 3;

export const getGuidedCookingStepsNumber = (route: string, hasProbeStep: boolean) =>
  places[route] ? (hasProbeStep ? 5 : 3) : 4;

export const getGuidedCookingCurrentStepNumber = (route: string, hasProbeStep: boolean) =>
  places[route]?.[hasProbeStep ? 0 : 1] ?? 2;

/** Until the proposal, the doneness is the step that may be left out. */
export const getGuidedCookingSkippedStep = (
  route: string,
  hasProbeStep: boolean,
  withoutMeatDoneness = false,
  probeStandAlone = false,
) =>
  route !== Screen.SuggestedSpecialProgram || (hasProbeStep && withoutMeatDoneness && !probeStandAlone)
    ? DONENESS
    : undefined;

export function ovenProgress(route: Screen, hasProbeStep: boolean, withoutMeatDoneness?: boolean): Progress {
  const steps = getGuidedCookingStepsNumber(route, hasProbeStep);
  return {
    steps,
    current: Math.min(getGuidedCookingCurrentStepNumber(route, hasProbeStep), steps - 1),
    skipped: getGuidedCookingSkippedStep(route, hasProbeStep, withoutMeatDoneness),
  };
}
