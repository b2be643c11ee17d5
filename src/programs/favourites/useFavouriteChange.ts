import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useChange } from '@/appliances/hooks/useChange';

/** A change of a favourite or of its reminder that a person waits for. */
export const useFavouriteChange = (change: 'favourite' | 'reminder', onSaved: () => void) =>
  useChange({ change, isLoading: useLoader('setFavoriteCommand'), onSaved });
