import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { cookingRequestsSlice, type CookingRequest, type RequestState } from './state/cookingRequestsSlice';

/** A change that a person waits for. What follows from it follows only once it's done, and only on their page. */
export function useAnswer(state: RequestState | undefined) {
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

/** The same for a request of the cooking service. */
export function useCookingChange(request: CookingRequest) {
  const answer = useAnswer(useAppSelector((state) => cookingRequestsSlice.selectors.getRequestState(state, request)));
  const pending = cookingRequestsSlice.actions.setRequestState({ request, is: 'pending' });
  return { ...answer, submit: (action: Action, onDone: () => void) => answer.submit([pending, action], onDone) };
}
