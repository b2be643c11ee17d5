import type { ProgressStepperProps } from '@/_shared/design-system/components/page/ProgressStepper';
import { useAppDispatch } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useOnFocus } from './useOnFocus';

const stages = ['prepare', 'search', 'network', 'connect'] as const;
export type Stage = (typeof stages)[number];

const { setNavigationProgressStepper } = configSlice.actions;

/** Sets the progress bar in the header. */
function useProgressBar() {
  const dispatch = useAppDispatch();
  return {
    setProgressBarStatus: (status: ProgressStepperProps) => void dispatch(setNavigationProgressStepper(status)),
    resetProgresBarStatus: () => void dispatch(setNavigationProgressStepper(null)),
  };
}

/** Sets the header's progress bar when the page gets focus. Without a stage the bar is hidden. */
export function useStage(stage: Stage | undefined) {
  const { setProgressBarStatus, resetProgresBarStatus } = useProgressBar();
  useOnFocus(() => {
    if (!stage) return resetProgresBarStatus();
    const currentStep = stages.indexOf(stage);
    setProgressBarStatus({ variant: 'discrete', currentStep, steps: stages.length, currentProgress: 100 });
  });
}
