import { AuthDataService } from '@/account/AuthDataService';
import { logger } from '@/app/core/logger';
import { storage } from '@/platform/storage/storage';
import { BackgroundConfig, type GeoFenceOptions, type GeoFenceServiceData, type Place } from './model/geofence';

const KEY_STORAGE_PLACES = '@kuv/geofence/places';
const KEY_STORAGE_LAST_GEOFENCE = '@kuv/geofence/last';
const KEY_STORAGE_LAST_OPTIONS = '@kuv/geofence/options';
const KEY_STORAGE_LAST_OPTIONS_SYNC_WMWD = '@kuv/geofence/optionsEndOfCycle';

const personNow = () => AuthDataService.getInstance().getAuthData()?.sfPersonAccountId;

/** Only the person whose places they are finds them again. */
async function read<T>(key: string): Promise<T | undefined> {
  const { person, value } = JSON.parse((await storage.getItem(key)) ?? '{}') as { person?: string; value?: T };
  return person === personNow() ? value : undefined;
}

/** Nobody waits for it. */
const write = (key: string, value: unknown) =>
  void storage.setItem(key, JSON.stringify({ person: personNow(), value })).catch(() => undefined);

export const saveOptionsInLocalStorage = (options: GeoFenceOptions, configuration: BackgroundConfig) =>
  write(
    configuration === BackgroundConfig.END_OF_CYCLE ? KEY_STORAGE_LAST_OPTIONS_SYNC_WMWD : KEY_STORAGE_LAST_OPTIONS,
    options,
  );
export const savePlaces = (places: readonly Place[]) => write(KEY_STORAGE_PLACES, places);
export const saveLastGeoFence = (place: Place | undefined) => write(KEY_STORAGE_LAST_GEOFENCE, place);

/** What the phone has kept of the last watch, from which it can go on after a restart. */
export async function getLocalStorageData(): Promise<GeoFenceServiceData> {
  const data = {
    placesToMonitor: await read<readonly Place[]>(KEY_STORAGE_PLACES),
    lastGeoFence: await read<Place>(KEY_STORAGE_LAST_GEOFENCE),
    options: await read<GeoFenceOptions>(KEY_STORAGE_LAST_OPTIONS),
  };
  logger.log('getLocalStorageData', data);
  return data;
}
