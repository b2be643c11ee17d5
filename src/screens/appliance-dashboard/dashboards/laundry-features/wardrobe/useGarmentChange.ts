import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useChange } from '@/appliances/hooks/useChange';

/** The saving or the removal of a garment, which a person waits for. */
export const useGarmentChange = (onSaved: () => void) =>
  useChange({ change: 'garment', isLoading: useLoader('changeLabelInventoryItem'), onSaved });
