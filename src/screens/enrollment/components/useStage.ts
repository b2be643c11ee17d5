import { useOnFocus } from './useOnFocus';
import { useProgressBar } from './useProgressBar';

const stages = ['prepare', 'search', 'network', 'connect'] as const;
export type Stage = (typeof stages)[number];

/** Sets the header's progress bar when the page gets focus. Without a stage the bar is hidden. */
export function useStage(stage: Stage | undefined) {
  const { setProgressBarStatus, resetProgresBarStatus } = useProgressBar();
  useOnFocus(() => {
    if (!stage) return resetProgresBarStatus();
    const currentStep = stages.indexOf(stage);
    setProgressBarStatus({ variant: 'discrete', currentStep, steps: stages.length, currentProgress: 100 });
  });
}
