import { useOnFocus } from './useOnFocus';
import { useProgressBar } from './useProgressBar';

const stages = ['prepare', 'search', 'network', 'connect'] as const;
export type Stage = (typeof stages)[number];

/** Shows in the header how far the enrollment has come, whenever the page is in sight. Without a stage it shows no bar. */
export function useStage(stage: Stage | undefined) {
  const { setProgressBarStatus, resetProgresBarStatus } = useProgressBar();
  useOnFocus(() => {
    if (!stage) return resetProgresBarStatus();
    const currentStep = stages.indexOf(stage);
    setProgressBarStatus({ variant: 'discrete', currentStep, steps: stages.length, currentProgress: 100 });
  });
}
