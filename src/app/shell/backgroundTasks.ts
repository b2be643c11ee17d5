import { logger } from '@/app/core/logger';
import { geofencing } from '@/platform/geofence/geofencing';

// The system may start the app without a screen, only to run one of these. So they have to be registered synchronously
// while the bundle is evaluated.
geofencing.whenNobodyListens(async (event) => {
  try {
    const { arrivalWhileClosed } = await import('@/session/geofence/arrivalWhileClosed');
    await arrivalWhileClosed(event);
  } catch (error) {
    logger.warn('[GeoFence Service] an arrival was not answered', error);
  }
});
