import {
  GeofencingEventType,
  hasStartedGeofencingAsync,
  startGeofencingAsync,
  stopGeofencingAsync,
  type LocationRegion,
} from 'expo-location';
import { defineTask, getTaskOptionsAsync } from 'expo-task-manager';
import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import { logger } from '@/app/core/logger';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { appState } from '../app-state/appState';
import { location } from '../location/location';
import { testPosition } from '../location/testPosition';
import { IS_IOS } from '../platformFlags';
import { followedFences } from './followedFences';
import type { GeofenceEvent, Geofencing } from './types';

const TASK = 'kuv-geofence';
/** How far the person may have gone on until the app has read the position. */
const SLACK_M = 500;
const POSITION_MS = 5000;

/** An iPhone may keep an arrival until somebody opens the app, hours later and somewhere else. */
async function isOutdated({ latitude, longitude, radius }: LocationRegion) {
  if (!IS_IOS) return false;
  const here = await promiseWithTimeout(location.read({ highAccuracy: false }), POSITION_MS).catch(() => undefined);
  return !!here && haversineFormulaMeters(latitude, here.latitude, longitude, here.longitude) > radius + SLACK_M;
}

const listeners = new Set<(event: GeofenceEvent) => void>();
/**
 * Android forgets all places when the location is switched off, and takes none until it's on. An earlier run of the app
 * may have been told so.
 */
let mayBeForgotten = true;

async function watchRegions(regions: LocationRegion[]) {
  await startGeofencingAsync(TASK, regions);
  mayBeForgotten = !(await location.isEnabled());
}

/** The library still knows the places, but what it tells of their state it doesn't take back. */
async function remindPhone() {
  if (IS_IOS || !mayBeForgotten || !(await location.isEnabled())) return;
  const kept = await getTaskOptionsAsync<{ regions: LocationRegion[] } | null>(TASK);
  const regions = kept?.regions.map(({ identifier, latitude, longitude, radius }) => ({
    identifier,
    latitude,
    longitude,
    radius,
  }));
  // Others may have been set meanwhile, or none.
  if (regions && mayBeForgotten) await watchRegions(regions);
}

export const geofencing: Geofencing = {
  async watch(fences) {
    // The system's service doesn't know about the test position.
    if (testPosition.get()) return followedFences.watch(fences);
    mayBeForgotten = false;
    if (fences.length > 0) {
      const regions = fences.map(({ id, lat, lng, radius }) => ({
        identifier: id,
        latitude: lat,
        longitude: lng,
        radius,
      }));
      await watchRegions(regions);
      // Without the permission, Android rejects this question, and monitors nothing.
    } else if (await hasStartedGeofencingAsync(TASK).catch(() => false)) await stopGeofencingAsync(TASK);
  },
  isRunning: async () => (await followedFences.isRunning()) || hasStartedGeofencingAsync(TASK),
  whenNobodyListens(answer) {
    const follow = (isActive: boolean) => {
      if (isActive) remindPhone().catch((error: unknown) => logger.warn('[geofencing]', error));
    };
    follow(appState.isActive());
    appState.subscribe(follow);
    defineTask<{ eventType: GeofencingEventType; region: LocationRegion }>(TASK, async ({ data, error }) => {
      if (error) mayBeForgotten = true;
      if (error || !data.region.identifier) return;
      const isEnter = data.eventType === GeofencingEventType.Enter;
      if (isEnter && (await isOutdated(data.region))) return;
      const event: GeofenceEvent = { event: isEnter ? 'enter' : 'exit', ids: [data.region.identifier] };
      if (listeners.size === 0) return answer(event);
      for (const listener of listeners) listener(event);
    });
  },
  subscribe(listener) {
    listeners.add(listener);
    const leaveTest = followedFences.subscribe(listener);
    return () => {
      listeners.delete(listener);
      leaveTest();
    };
  },
};
