import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '../state/appliancesSlice';

/** The given MAC address, or by default that of the appliance whose dashboard is open. */
export const useMacAddress = (named?: string) =>
  useAppSelector((state) => named ?? appliancesSlice.selectors.getActiveApplianceId(state) ?? '');
