import { logger } from '@/app/core/logger';
import { geofencing } from '@/platform/geofence/geofencing';

// The phone may start the app for one of these alone, without a screen: they must stand when the bundle has been read.
geofencing.whenNobodyListens(async (event) => {
  try {
    const { arrivalWhileClosed } = await import('@/app/frame/geofence/arrivalWhileClosed');
    await arrivalWhileClosed(event);
  } catch (error) {
    logger.warn('[GeoFence Service] an arrival was not answered', error);
  }
});
