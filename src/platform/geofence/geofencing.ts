import {
  GeofencingEventType,
  hasStartedGeofencingAsync,
  startGeofencingAsync,
  stopGeofencingAsync,
  type LocationRegion,
} from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { testPosition } from '../location/testPosition';
import { followedFences } from './followedFences';
import type { GeofenceEvent, Geofencing } from './types';

const TASK = 'kuv-geofence';
const listeners = new Set<(event: GeofenceEvent) => void>();

export const geofencing: Geofencing = {
  async watch(fences) {
    // The system's service doesn't know about the test position.
    if (testPosition.get()) return followedFences.watch(fences);
    if (fences.length > 0) {
      const regions = fences.map(({ id, lat, lng, radius }) => ({
        identifier: id,
        latitude: lat,
        longitude: lng,
        radius,
      }));
      await startGeofencingAsync(TASK, regions);
    } else if (await hasStartedGeofencingAsync(TASK)) await stopGeofencingAsync(TASK);
  },
  isRunning: async () => (await followedFences.isRunning()) || hasStartedGeofencingAsync(TASK),
  whenNobodyListens(answer) {
    defineTask<{ eventType: GeofencingEventType; region: LocationRegion }>(TASK, async ({ data, error }) => {
      if (error || !data.region.identifier) return;
      const isEnter = data.eventType === GeofencingEventType.Enter;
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
