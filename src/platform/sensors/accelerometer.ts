import { Accelerometer } from 'expo-sensors';
import type { Accelerometer as Sensor } from './types';

export const accelerometer: Sensor = {
  isAvailable: () => Accelerometer.isAvailableAsync(),
  subscribe(listener, intervalMs) {
    Accelerometer.setUpdateInterval(intervalMs);
    const subscription = Accelerometer.addListener(({ x, y, z }) => listener({ x, y, z }));
    return () => subscription.remove();
  },
};
