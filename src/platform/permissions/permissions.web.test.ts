import { expect, test, vi } from 'vitest';
import { permissions } from './permissions.web';

test('a permission that was used counts as given, although the browser goes on saying that it has to be requested', async () => {
  const state = { state: 'prompt' };
  vi.stubGlobal('navigator', {
    permissions: { query: async () => state },
    geolocation: { getCurrentPosition: (resolve: () => void) => resolve() },
  });
  expect(await permissions.check('location')).toBe('denied');
  expect(await permissions.request('location')).toBe('granted');
  expect(await permissions.check('location')).toBe('granted');
  state.state = 'denied';
  expect(await permissions.check('location')).toBe('blocked');
});
