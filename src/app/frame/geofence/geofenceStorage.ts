import { personalSecret } from '@/account/personalStorage';
import { logger } from '@/app/core/logger';
import {
  BackgroundConfig,
  type GeoFenceNotification,
  type GeoFenceOptions,
  type GeoFenceServiceData,
  type Place,
} from './model/geofence';

const KEY_STORAGE_LAST_OPTIONS = 'geofence.options';
const KEY_STORAGE_LAST_OPTIONS_SYNC_WMWD = 'geofence.optionsEndOfCycle';

const { END_OF_CYCLE, PROACTIVE_TEMPERATURE } = BackgroundConfig;

const watchOf = (configuration: BackgroundConfig, optionsKey: string) => ({
  options: personalSecret<GeoFenceOptions>(optionsKey),
  places: personalSecret<readonly Place[]>(`geofence.${configuration}.places`),
  notification: personalSecret<GeoFenceNotification>(`geofence.${configuration}.notification`),
  /** When the person arrived with the app closed, and has still to be asked. */
  arrivedAt: personalSecret<number>(`geofence.${configuration}.arrivedAt`),
});

/** What the phone keeps of each kind of watch. */
export const keptWatches = {
  [PROACTIVE_TEMPERATURE]: watchOf(PROACTIVE_TEMPERATURE, KEY_STORAGE_LAST_OPTIONS),
  [END_OF_CYCLE]: watchOf(END_OF_CYCLE, KEY_STORAGE_LAST_OPTIONS_SYNC_WMWD),
};

const lastGeoFence = personalSecret<Place>('geofence.last');

/** Nobody waits for it. */
const aside = (writing: Promise<void>) => void writing.catch(() => undefined);

export const saveOptionsInLocalStorage = (options: GeoFenceOptions, configuration: BackgroundConfig) =>
  aside(keptWatches[configuration].options.set(options));
export const savePlaces = (places: readonly Place[], configuration: BackgroundConfig) =>
  aside(keptWatches[configuration].places.set(places));
export const saveNotification = (notification: GeoFenceNotification, configuration: BackgroundConfig) =>
  aside(keptWatches[configuration].notification.set(notification));
export const saveLastGeoFence = (place: Place | undefined) => aside(lastGeoFence.set(place));

/** What the phone has kept of the last watch, from which it can go on after a restart. */
export async function getLocalStorageData(): Promise<GeoFenceServiceData> {
  const { places, options } = keptWatches[PROACTIVE_TEMPERATURE];
  const data = {
    placesToMonitor: await places.get(),
    lastGeoFence: await lastGeoFence.get(),
    options: await options.get(),
  };
  logger.log('getLocalStorageData', data);
  return data;
}
