import { createEmitter } from '@/app/core/createEmitter';
import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import { location } from '../location/location';
import type { Geofence, GeofenceEvent, Geofencing } from './types';

const events = createEmitter<[GeofenceEvent]>();
let leave: (() => void) | undefined;

function follow(fences: readonly Geofence[]) {
  /** Undefined until the first position: like a phone, this also tells which fences the person is outside of at first. */
  const isIn = new Map<string, boolean>();
  return location.follow(({ latitude, longitude }) => {
    for (const { id, lat, lng, radius } of fences) {
      const isInside = haversineFormulaMeters(lat, latitude, lng, longitude) <= radius;
      if (isInside === isIn.get(id)) continue;
      isIn.set(id, isInside);
      events.emit({ event: isInside ? 'enter' : 'exit', ids: [id] });
    }
  });
}

/**
 * Geofencing by comparing positions in the app, for devices without a system service for it. It only works while the
 * app runs.
 */
export const followedFences: Geofencing = {
  async watch(fences) {
    leave?.();
    leave = fences.length > 0 ? follow(fences) : undefined;
  },
  isRunning: async () => leave !== undefined,
  whenNobodyListens() {},
  subscribe: events.subscribe,
};
