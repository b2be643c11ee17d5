/*
 * Joins the state of one cooking request to the shared `useAnswer`. `submit` puts the `pending`
 * mark before the action, so the request is already marked as waiting when the action follows.
 */
import type { Action } from '@reduxjs/toolkit';
import { useAnswer } from '@/_shared/blocks/draft-page/useAnswer';
import { useAppSelector } from '@/app/core/hooks';
import { cookingRequestsSlice, type CookingRequest } from './state/cookingRequestsSlice';

/** A request of the cooking service that a person waits for. */
export function useCookingChange(request: CookingRequest) {
  const answer = useAnswer(useAppSelector((state) => cookingRequestsSlice.selectors.getRequestState(state, request)));
  const pending = cookingRequestsSlice.actions.setRequestState({ request, is: 'pending' });
  return { ...answer, submit: (action: Action, onDone: () => void) => answer.submit([pending, action], onDone) };
}
