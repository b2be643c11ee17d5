import { useAppSelector } from '@/app/core/hooks';
import { cookingRequestsSlice, type CookingRequest } from '../state/cookingRequestsSlice';

export type RequestStatus = 'loading' | 'failed' | undefined;

/** A request's state as a page's `status`: undefined once it has succeeded. */
export function useRequestStatus(request: CookingRequest): RequestStatus {
  const state = useAppSelector((all) => cookingRequestsSlice.selectors.getRequestState(all, request));
  if (state === 'done') return undefined;
  return state === 'failed' ? 'failed' : 'loading';
}
