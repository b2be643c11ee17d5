/*
 * Checks the way out on an iPhone: when the address of a settings screen is refused, the app's own
 * settings open instead.
 */
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { systemSettings } from './systemSettings.ts';

// Loaded by the module but not used on an iPhone, so empty fakes will do.
vi.mock('expo-intent-launcher', () => ({ ActivityAction: {}, startActivityAsync: async () => {} }));
vi.mock('react-native', () => ({
  Platform: { OS: 'ios' },
  Linking: { openURL: vi.fn<() => Promise<void>>(), openSettings: vi.fn<() => Promise<void>>() },
}));

test('where an iPhone doesn’t open the settings of Wi-Fi, it opens those of the app', async () => {
  vi.mocked(Linking.openURL).mockRejectedValue(new Error('Unable to open URL'));
  await systemSettings.open('wifi');
  expect(Linking.openSettings).toHaveBeenCalledOnce();
});
