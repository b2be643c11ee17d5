/*
 * Passes accelerometer readings to a listener and asks for the motion permission. An absent sensor
 * is reported through `onError`, and a permission request that fails counts as a refusal.
 */
import { logger } from '@/app/core/logger';
import { permissions } from '@/platform/permissions/permissions';
import { accelerometer } from '@/platform/sensors/accelerometer';
import type { Acceleration } from '@/platform/sensors/types';

let intervalMs = 100;

export const AccellerometerService = {
  /** Only affects later subscriptions. */
  setUpdateInterval(milliseconds: number) {
    intervalMs = milliseconds;
  },

  subscribe(listener: (reading: Acceleration) => void, onError?: (error: unknown) => void) {
    // The subscription is made before it's known whether there is a sensor, so the caller gets its
    // handle at once and `onError` may follow later.
    const unsubscribe = accelerometer.subscribe(listener, intervalMs);
    accelerometer.isAvailable().then(
      (isThere) => isThere || onError?.(new Error('Accelerometer non disponibile su questo device')),
      (error: unknown) => onError?.(error),
    );
    return { unsubscribe };
  },

  async requestPermissions() {
    try {
      return (await permissions.request('motion')) === 'granted';
    } catch (error) {
      logger.error('Errore richiesta permessi accelerometro', error);
      return false;
    }
  },
};
