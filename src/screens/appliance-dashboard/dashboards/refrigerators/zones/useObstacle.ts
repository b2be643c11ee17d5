import { translate } from '@/app/core/translate';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { useFreezerHasError } from './useFreezerHasError';

/** Why the active refrigerator or freezer can't be controlled now; undefined if it can. */
export function useObstacle() {
  const isReachable = canDrive(useReach());
  const hasError = useFreezerHasError();
  if (!isReachable) return translate('REF.ZONE_CARD.OFFLINE_REASON');
  return hasError ? translate('REF.ZONE_CARD.FAULT_REASON') : undefined;
}
