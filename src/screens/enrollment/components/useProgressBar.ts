/*
 * Wraps the two dispatches for the header's progress bar, so that pages needn't know the slice
 * behind it.
 */
import { useMemo } from 'react';
import type { ProgressStepperProps } from '@/_shared/design-system/components/page/ProgressStepper';
import { useAppDispatch } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { setNavigationProgressStepper } = configSlice.actions;

/** Sets the progress bar in the header. */
export function useProgressBar() {
  const dispatch = useAppDispatch();
  // Keeps the same object between renders, so effects can depend on it without running again.
  return useMemo(
    () => ({
      setProgressBarStatus: (status: ProgressStepperProps) => void dispatch(setNavigationProgressStepper(status)),
      resetProgresBarStatus: () => void dispatch(setNavigationProgressStepper(null)),
    }),
    [dispatch],
  );
}
