import { useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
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
  return { run, isSaving: progress === 'saving', hasFailed: progress === 'failed' };
}
