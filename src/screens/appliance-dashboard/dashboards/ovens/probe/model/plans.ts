import { COOKING_TYPE, type GuidedDish, type ProbePlan } from './ProbeProgram';

export const manualPlan = (targetTemperature: number): ProbePlan => ({
  type: COOKING_TYPE.MANUAL_COOKING,
  targetTemperature,
});

/** The first target is only used if it's lower than the final one. */
export function guidedPlan(dish: GuidedDish, final: number, first = 0): ProbePlan {
  const hasFirst = first > 0 && first < final;
  return {
    type: COOKING_TYPE.GUIDED_COOKING,
    targetTemperature: final,
    ...(hasFirst && { firstTargetTemperature: first }),
    guidedCookingSelected: { ...dish, targets: hasFirst ? [first, final] : [final] },
  };
}

/** Extracts the plan from a cooking, so that it can be repeated; optionally with another target. */
export function planOf(cooking: ProbePlan, goal = cooking.targetTemperature): ProbePlan {
  const { type, guidedCookingSelected: guided, firstTargetTemperature } = cooking;
  return guided ? guidedPlan(guided, goal, firstTargetTemperature) : { type, targetTemperature: goal };
}
