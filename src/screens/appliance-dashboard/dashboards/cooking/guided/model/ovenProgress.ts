import { Screen } from '@/app/core/Screen';
import type { Progress } from './Progress';

/** Each screen's step number: in a flow that starts with the choice of the probe, and in one that doesn't. */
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

/** The step that may be skipped: the doneness, until the page with the proposal knows whether it was asked. */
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
