/*
 * Reads and follows the position through expo-location, unless a test position is set, which then
 * takes the place of the real one in every method. Neither reading nor following may bring up the
 * system's question about the location service.
 */
import { Accuracy, getCurrentPositionAsync, hasServicesEnabledAsync, watchPositionAsync } from 'expo-location';
import { testPosition } from './testPosition';
import type { Location } from './types';

const STEP_METRES = 25;
/** While the location service is off, Android would otherwise ask for it at every reading, also at the app's start. */
const silently = { mayShowUserSettingsDialog: false };

export const location: Location = {
  isEnabled: async () => Boolean(testPosition.get()) || hasServicesEnabledAsync(),
  async read({ highAccuracy }) {
    const accuracy = highAccuracy ? Accuracy.High : Accuracy.Balanced;
    const position = testPosition.get() ?? (await getCurrentPositionAsync({ accuracy, ...silently })).coords;
    return { latitude: position.latitude, longitude: position.longitude };
  },
  follow(listener) {
    const leaveTest = testPosition.follow(listener);
    const watch = watchPositionAsync({ distanceInterval: STEP_METRES, ...silently }, ({ coords }) => {
      // The real watch goes on under a test position, but its readings are dropped, so that the
      // two don't alternate. Once the test position is unset, they come through again.
      if (!testPosition.get()) listener({ latitude: coords.latitude, longitude: coords.longitude });
    }).catch(() => undefined);
    return () => {
      leaveTest();
      // The watch starts asynchronously, so its removal waits for it. One that failed to start has
      // become undefined, and leaves nothing to remove.
      void watch.then((subscription) => subscription?.remove());
    };
  },
};
