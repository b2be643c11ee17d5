import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useChange } from '@/appliances/hooks/useChange';

/** Tracks the request that saves or deletes a garment, for pages that wait for it. */
export const useGarmentChange = (onSaved: () => void) =>
  useChange({ change: 'garment', isLoading: useLoader('changeLabelInventoryItem'), onSaved });
