import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from './state/appliancesSlice';

const claimed = new WeakSet<object>();

/**
 * To be called by whatever tells that an appliance's last command has failed. Returns false if that has been told
 * already.
 */
export function claimFailure(macAddress: string): boolean {
  const sent = appliancesSlice.selectors.getLastRequestOf(getStore().getState(), macAddress);
  if (!sent || claimed.has(sent)) return false;
  claimed.add(sent);
  return true;
}
