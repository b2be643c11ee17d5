import { Accelerometer } from 'expo-sensors';
import { IS_IOS } from '../platformFlags';
import type { Accelerometer as Sensor } from './types';

/** An Android phone at rest tells what holds it, which points up. */
const DOWN = IS_IOS ? 1 : -1;

export const accelerometer: Sensor = {
  isAvailable: () => Accelerometer.isAvailableAsync(),
  subscribe(listener, intervalMs) {
    Accelerometer.setUpdateInterval(intervalMs);
    const subscription = Accelerometer.addListener(({ x, y, z }) =>
      listener({ x: x * DOWN, y: y * DOWN, z: z * DOWN }),
    );
    return () => subscription.remove();
  },
};
