import { useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';

/** Runs an operation, with its progress and its last result. */
export function useOperation() {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<'idle' | 'saving' | 'failed'>('idle');

  async function run(operation: AppThunk<Promise<boolean>>) {
    setProgress('saving');
    const isDone = await dispatch(operation);
    setProgress(isDone ? 'idle' : 'failed');
    return isDone;
  }
  /** Leaves the page after a success, unless the person has done so meanwhile. */
  async function runAndLeave(operation: AppThunk<Promise<boolean>>, leave: () => void) {
    const route = NavigationService.getCurrentRouteName();
    if ((await run(operation)) && route === NavigationService.getCurrentRouteName()) leave();
  }
  return { run, runAndLeave, isSaving: progress === 'saving', hasFailed: progress === 'failed' };
}
