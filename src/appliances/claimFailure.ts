import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from './state/appliancesSlice';

const { getCommandProblemOf, getFailedCommandOf } = appliancesSlice.selectors;
const claimed = new WeakSet<object>();

/** Returns false if it has been told already that the appliance isn't the person's any more. */
export function claimLoss(macAddress: string): boolean {
  const sent = getFailedCommandOf(getStore().getState(), macAddress);
  if (!sent || claimed.has(sent)) return false;
  claimed.add(sent);
  return true;
}

/**
 * To be called by whatever tells that a command has failed. Returns false if that has been told already, or is told by
 * the toast about a lost appliance.
 */
export const claimFailure = (macAddress: string): boolean =>
  getCommandProblemOf(getStore().getState(), macAddress) !== 'APPLIANCE_GONE' && claimLoss(macAddress);
