import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useChange } from '@/appliances/hooks/useChange';

/** Tracks the request that changes a group, for pages that wait for it. */
export const useGroupChange = (onSaved: () => void) =>
  useChange({ change: 'group', isLoading: useLoader('saveGroup'), onSaved });
