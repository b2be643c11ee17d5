/*
 * Checks how the browser's answers and the errors of a used feature become a status. Each test
 * stubs `navigator` with just the parts that the permission needs.
 */
import { expect, test, vi } from 'vitest';
import { permissions } from './permissions.web';

test('a permission that was used counts as given, although the browser goes on saying that it has to be requested', async () => {
  // The stub returns this same object for every query, so changing it later changes the browser's
  // answer.
  const state = { state: 'prompt' };
  vi.stubGlobal('navigator', {
    permissions: { query: async () => state },
    geolocation: { getCurrentPosition: (resolve: () => void) => resolve() },
  });
  expect(await permissions.check('location')).toBe('denied');
  expect(await permissions.request('location')).toBe('granted');
  expect(await permissions.check('location')).toBe('granted');
  // A real refusal outweighs the remembered success, which only replaces "denied".
  state.state = 'denied';
  expect(await permissions.check('location')).toBe('blocked');
});

test.each([
  ['camera', { name: 'NotAllowedError' }, 'denied'],
  ['camera', { name: 'NotFoundError' }, 'granted'],
  ['location', { code: 1 }, 'denied'],
  ['location', { code: 2 }, 'granted'],
] as const)(
  'what is missing or silent isn’t refused: a %s that fails with %o is %s',
  async (permission, error, status) => {
    // The browser goes on answering "prompt". So a refusal ends as "denied" through the query,
    // while the other errors count as "granted" without one.
    vi.stubGlobal('navigator', {
      permissions: { query: async () => ({ state: 'prompt' }) },
      mediaDevices: { getUserMedia: () => Promise.reject(error) },
      geolocation: { getCurrentPosition: (_: unknown, reject: (error: object) => void) => reject(error) },
    });
    expect(await permissions.request(permission)).toBe(status);
  },
);
