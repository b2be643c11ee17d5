import { useAppSelector } from '@/app/core/hooks';
import { getHasError } from '@/appliances/state/applianceFacts';
import { getIsValidError } from '../state/getIsValidError';
import { getIsContentOnlyRefrigerator } from './state/refrigeratorStatus';

/** Whether the active refrigerator or freezer reports a fault that should be shown. */
export const useFreezerHasError = () =>
  useAppSelector((state) => !getIsContentOnlyRefrigerator(state) && getHasError(state) && getIsValidError(state));
