import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';

/** Waits for the result of a change. `onDone` is only called on success, and only while the page is still open. */
export function useAnswer(state: 'pending' | 'done' | 'failed' | undefined) {
  const dispatch = useAppDispatch();
  const [attempts, setAttempts] = useState(0);
  const follows = useRef<() => void>(undefined);

  useEffect(() => {
    if (state === 'pending') return;
    const follow = follows.current;
    follows.current = undefined;
    if (state === 'done') follow?.();
  }, [attempts, state]);

  return {
    isSaving: attempts > 0 && state === 'pending',
    hasFailed: attempts > 0 && state === 'failed',
    /** The actions have to set the state to "pending" synchronously. */
    submit(actions: readonly Action[], onDone: () => void) {
      if (follows.current) return;
      for (const action of actions) dispatch(action);
      follows.current = onDone;
      setAttempts((count) => count + 1);
    },
  };
}
