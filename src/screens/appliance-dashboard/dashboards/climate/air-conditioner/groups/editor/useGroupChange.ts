import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useChange } from '@/appliances/hooks/useChange';

/** A change to a group that the person waits for. */
export const useGroupChange = (onSaved: () => void) =>
  useChange({ change: 'group', isLoading: useLoader('saveGroup'), onSaved });
