import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from './state/appliancesSlice';

const { getCommandProblemOf, getFailedCommandOf, getLastRequestOf } = appliancesSlice.selectors;
const claimed = new WeakSet<object>();

/** Returns false if it has been told already. */
export function claim(told: object | undefined) {
  if (!told || claimed.has(told)) return false;
  claimed.add(told);
  return true;
}

/**
 * Returns false if it has been told already that the appliance isn't the person's any more: every command that was on
 * its way fails by that.
 */
export const claimLoss = (macAddress: string): boolean => claim(getLastRequestOf(getStore().getState(), macAddress));

/**
 * To be called by whatever tells that a command has failed. Returns false if that has been told already, or is told by
 * the toast about a lost appliance.
 */
export function claimFailure(macAddress: string): boolean {
  const state = getStore().getState();
  return getCommandProblemOf(state, macAddress) !== 'APPLIANCE_GONE' && claim(getFailedCommandOf(state, macAddress));
}
