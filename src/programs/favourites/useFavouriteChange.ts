import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useChange } from '@/appliances/hooks/useChange';

/** Saves a change to a favourite or its reminder, and tells whether that is pending or has failed. */
export const useFavouriteChange = (change: 'favourite' | 'reminder', onSaved: () => void) =>
  useChange({ change, isLoading: useLoader('setFavoriteCommand'), onSaved });
