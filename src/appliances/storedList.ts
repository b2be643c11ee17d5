/*
 * Reads the cached appliance list from storage, checks its form and returns it with the time of
 * its response.
 */
import { storage } from '@/platform/storage/storage';
import { entryKey } from '@/services/CacheService';
import { addressOf } from '@/services/model/microServices';
import { sift } from '@/services/model/shape';
import { appliancesEndpoints } from './model/appliancesEndpoints';
import type { ListedAppliance } from './model/ApplianceSnapshot';

interface Stored {
  data: { payload: { appliances: ListedAppliance[] } };
  lastTimestamp: string;
}

interface StoredList {
  appliances: readonly ListedAppliance[];
  /** In milliseconds. */
  readAt: number;
}

/** The cached list of the last response, for use without a connection; undefined when there is none. */
export async function readStoredList(): Promise<StoredList | undefined> {
  const key = entryKey(addressOf({ service: 'commands' }), appliancesEndpoints.appliancesList.path);
  // A missing entry is parsed as null instead of throwing, but text that isn't valid JSON rejects
  // the promise.
  const entry: unknown = JSON.parse((await storage.getItem(key)) ?? 'null');
  // The endpoint's own description of its response is applied to the cached data, so both follow
  // one definition.
  const stored = sift(entry, { data: appliancesEndpoints.appliancesList.holds });
  if (!stored) return undefined;
  const { data, lastTimestamp } = stored[0] as Stored;
  // An unreadable timestamp gives NaN here, not an error.
  return { appliances: data.payload.appliances, readAt: Date.parse(lastTimestamp) };
}
