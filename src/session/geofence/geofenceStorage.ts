import { sessionSecret } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import {
  BackgroundConfig,
  type GeoFenceNotification,
  type GeoFenceOptions,
  type GeoFenceServiceData,
  type Place,
} from './model/geofence';

const KEY_STORAGE_LAST_OPTIONS = 'kuv.geofence.options';
const KEY_STORAGE_LAST_OPTIONS_SYNC_WMWD = 'kuv.geofence.optionsEndOfCycle';

const { END_OF_CYCLE, PROACTIVE_TEMPERATURE } = BackgroundConfig;

const watchOf = (configuration: BackgroundConfig, optionsKey: string, placesKey: string) => ({
  options: sessionSecret<GeoFenceOptions>(optionsKey),
  places: sessionSecret<readonly Place[]>(placesKey),
  notification: sessionSecret<GeoFenceNotification>(`kuv.geofence.${configuration}.notification`),
  /** The time of an arrival while the app was closed, if the person still has to be asked. */
  arrivedAt: sessionSecret<number>(`kuv.geofence.${configuration}.arrivedAt`),
});

/** The stored data of each kind of geofencing. */
export const keptWatches = {
  [PROACTIVE_TEMPERATURE]: watchOf(PROACTIVE_TEMPERATURE, KEY_STORAGE_LAST_OPTIONS, AsyncStorageKeys.WATCHED_PLACES),
  [END_OF_CYCLE]: watchOf(END_OF_CYCLE, KEY_STORAGE_LAST_OPTIONS_SYNC_WMWD, AsyncStorageKeys.WATCHED_HOME),
};

/** The supermarket where the person is. */
export const lastGeoFence = sessionSecret<Place>('kuv.geofence.last');

/** For writes that nobody awaits: ignores their failure. */
const aside = (writing: Promise<void>) => void writing.catch(() => undefined);

export const saveOptionsInLocalStorage = (options: GeoFenceOptions, configuration: BackgroundConfig) =>
  aside(keptWatches[configuration].options.set(options));
export const savePlaces = (places: readonly Place[], configuration: BackgroundConfig) =>
  aside(keptWatches[configuration].places.set(places));
export const saveNotification = (notification: GeoFenceNotification, configuration: BackgroundConfig) =>
  aside(keptWatches[configuration].notification.set(notification));
export const saveLastGeoFence = (place: Place | undefined) => aside(lastGeoFence.set(place));

/** The stored data of the last geofencing, to resume it after a restart. */
export async function getLocalStorageData(): Promise<GeoFenceServiceData> {
  const { places, options } = keptWatches[PROACTIVE_TEMPERATURE];
  return {
    placesToMonitor: await places.get(),
    lastGeoFence: await lastGeoFence.get(),
    options: await options.get(),
  };
}

/** Deletes the supermarkets and all related data. Returns whether there were any. */
export async function forgetWatchedPlaces(): Promise<boolean> {
  const kept = keptWatches[PROACTIVE_TEMPERATURE];
  const [places] = await Promise.all([
    kept.places.get(),
    ...[...Object.values(kept), lastGeoFence].map((value) => value.set(undefined)),
  ]);
  return !!places?.length;
}

/** The same with the home. */
export const forgetAllPlaces = () =>
  Promise.all([
    forgetWatchedPlaces(),
    ...Object.values(keptWatches[END_OF_CYCLE]).map((value) => value.set(undefined)),
  ]);
