import { expect, test, vi } from 'vitest';
import { location } from './location.ts';

/** Android with its location service off. Unless it's told otherwise, it asks the person to switch that on. */
const phone = vi.hoisted(() => ({ questions: 0 }));

vi.mock('expo-location', () => {
  async function locate({ mayShowUserSettingsDialog = true }) {
    if (mayShowUserSettingsDialog) phone.questions += 1;
    throw new Error('Current location is unavailable');
  }
  return { Accuracy: {}, getCurrentPositionAsync: locate, watchPositionAsync: locate };
});

test('reading the position never asks to switch the location service on', async () => {
  await expect(location.read({ highAccuracy: false })).rejects.toThrow('unavailable');
  location.follow(() => {})();
  expect(phone.questions).toBe(0);
});
