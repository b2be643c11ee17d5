import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';

/** A change that a person waits for. What follows from it follows only once it's done, and only on their page. */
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
    /** The actions have to make the state pending at once. */
    submit(actions: readonly Action[], onDone: () => void) {
      if (follows.current) return;
      for (const action of actions) dispatch(action);
      follows.current = onDone;
      setAttempts((count) => count + 1);
    },
  };
}
