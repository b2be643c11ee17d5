import { useAppSelector } from '@/app/core/hooks';
import { useIsOffline } from '@/screens/support/useIsOffline';
import { cookingRequestsSlice, type CookingRequest } from '../state/cookingRequestsSlice';

export type RequestStatus = 'loading' | 'failed' | 'offline' | undefined;

/** How a request stands, as a page's `status`: nothing once it has been answered. */
export function useRequestStatus(request: CookingRequest): RequestStatus {
  const state = useAppSelector((all) => cookingRequestsSlice.selectors.getRequestState(all, request));
  const failure = useIsOffline() ? 'offline' : 'failed';
  if (state === 'done') return undefined;
  return state === 'failed' ? failure : 'loading';
}
