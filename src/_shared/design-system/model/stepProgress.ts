/**
 * Turns a position in a flow into one percentage per step: steps before the current one are full,
 * later ones empty, and only the current one can be partly filled. Both inputs are clamped first.
 */
const clamped = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

interface Steps {
  steps: number;
  currentStep: number;
  currentProgress: number;
  showInternalProgress: boolean;
}

/** How far each step of a flow has come, from 0 to 100. */
export function stepProgress({ steps, currentStep, currentProgress, showInternalProgress }: Steps): number[] {
  // Steps count from 0, so step 7 of 4 becomes 3, the last one.
  const current = clamped(currentStep, 0, steps - 1);
  const ownProgress = showInternalProgress ? clamped(currentProgress, 0, 100) : 100;
  return Array.from({ length: steps }, (_, step) => {
    if (step === current) return ownProgress;
    return step < current ? 100 : 0;
  });
}
