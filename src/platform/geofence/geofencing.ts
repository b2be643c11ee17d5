import {
  GeofencingEventType,
  hasStartedGeofencingAsync,
  startGeofencingAsync,
  stopGeofencingAsync,
  type LocationRegion,
} from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import { logger } from '@/app/core/logger';
import { appState } from '../app-state/appState';
import { location } from '../location/location';
import { testPosition } from '../location/testPosition';
import { IS_IOS } from '../platformFlags';
import { followedFences } from './followedFences';
import type { Geofence, GeofenceEvent, Geofencing } from './types';

const TASK = 'kuv-geofence';
/** How far the person may have gone on until the app has read the position. */
const SLACK_M = 500;
const POSITION_MS = 5000;

/** An iPhone may keep an arrival until somebody opens the app, hours later and somewhere else. */
async function isOutdated({ latitude, longitude, radius }: LocationRegion) {
  if (!IS_IOS) return false;
  const patience = new Promise<undefined>((resolve) => setTimeout(resolve, POSITION_MS, undefined));
  const here = await Promise.race([location.read({ highAccuracy: false }), patience]).catch(() => undefined);
  return !!here && haversineFormulaMeters(latitude, here.latitude, longitude, here.longitude) > radius + SLACK_M;
}

const listeners = new Set<(event: GeofenceEvent) => void>();
let watched: readonly Geofence[] = [];
/** Android forgets all places when the location is switched off, and takes none until it's on. */
let isForgotten = false;

async function remindPhone() {
  if (!IS_IOS && isForgotten && watched.length > 0 && (await location.isEnabled())) await geofencing.watch(watched);
}

export const geofencing: Geofencing = {
  async watch(fences) {
    // The system's service doesn't know about the test position.
    if (testPosition.get()) return followedFences.watch(fences);
    watched = fences;
    if (fences.length > 0) {
      const regions = fences.map(({ id, lat, lng, radius }) => ({
        identifier: id,
        latitude: lat,
        longitude: lng,
        radius,
      }));
      await startGeofencingAsync(TASK, regions);
      isForgotten = !(await location.isEnabled());
      // Without the permission, Android rejects this question, and monitors nothing.
    } else if (await hasStartedGeofencingAsync(TASK).catch(() => false)) await stopGeofencingAsync(TASK);
  },
  isRunning: async () => (await followedFences.isRunning()) || hasStartedGeofencingAsync(TASK),
  whenNobodyListens(answer) {
    appState.subscribe((isActive) => {
      if (isActive) remindPhone().catch((error: unknown) => logger.warn('[geofencing]', error));
    });
    defineTask<{ eventType: GeofencingEventType; region: LocationRegion }>(TASK, async ({ data, error }) => {
      if (error) isForgotten = true;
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
