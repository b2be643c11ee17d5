import type { Action } from '@reduxjs/toolkit';
import { useAnswer } from '@/_shared/blocks/draft-page/useAnswer';
import { useAppSelector } from '@/app/core/hooks';
import { cookingRequestsSlice, type CookingRequest } from './state/cookingRequestsSlice';

/** Sends a change to the cooking service, and tracks the request's state for the page that waits for it. */
export function useCookingChange(request: CookingRequest) {
  const answer = useAnswer(useAppSelector((state) => cookingRequestsSlice.selectors.getRequestState(state, request)));
  const pending = cookingRequestsSlice.actions.setRequestState({ request, is: 'pending' });
  return { ...answer, submit: (action: Action, onDone: () => void) => answer.submit([pending, action], onDone) };
}
