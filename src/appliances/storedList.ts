import { storage } from '@/platform/storage/storage';
import { entryKey } from '@/services/CacheService';
import { addressOf } from '@/services/model/microServices';
import { fits } from '@/services/model/shape';
import { appliancesEndpoints } from './model/appliancesEndpoints';
import type { ListedAppliance } from './model/ApplianceSnapshot';

/** The cached list of the last response, for use without a connection; undefined when there is none. */
export async function readStoredList(): Promise<readonly ListedAppliance[] | undefined> {
  const key = entryKey(addressOf({ service: 'commands' }), appliancesEndpoints.appliancesList.path);
  const entry = JSON.parse((await storage.getItem(key)) ?? 'null') as {
    data?: { payload?: { appliances?: ListedAppliance[] } };
  } | null;
  return fits(entry?.data, appliancesEndpoints.appliancesList.holds) ? entry?.data?.payload?.appliances : undefined;
}
