/*
 * Does the same with the browser's geolocation, whose callbacks are wrapped in a promise for a
 * single reading. A test position goes first: it makes the service count as enabled, answers a
 * reading without asking the browser, and silences the real watch.
 */
import { testPosition } from './testPosition';
import type { Location, Position } from './types';

const toPosition = ({ coords: { latitude, longitude } }: GeolocationPosition): Position => ({ latitude, longitude });

export const location: Location = {
  isEnabled: async () => Boolean(testPosition.get() ?? globalThis.navigator?.geolocation),
  read: async ({ highAccuracy }) =>
    testPosition.get() ??
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition((position) => resolve(toPosition(position)), reject, {
        enableHighAccuracy: highAccuracy,
      });
    }),
  follow(listener) {
    const leaveTest = testPosition.follow(listener);
    // Without a navigator or its geolocation, the listener still hears of test positions, and
    // there is no watch to clear.
    const { geolocation } = globalThis.navigator ?? {};
    const watch = geolocation?.watchPosition((position) => {
      if (!testPosition.get()) listener(toPosition(position));
    });
    return () => {
      leaveTest();
      if (watch !== undefined) geolocation.clearWatch(watch);
    };
  },
};
