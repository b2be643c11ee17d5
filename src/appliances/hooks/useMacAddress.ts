import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '../state/appliancesSlice';

/** The appliance that a hook is about: the one that is named, else the one whose dashboard is open. */
export const useMacAddress = (named?: string) =>
  useAppSelector((state) => named ?? appliancesSlice.selectors.getActiveApplianceId(state) ?? '');
