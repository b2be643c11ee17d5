/*
 * Runs the permission check against mocked systems and compares both its result and the number of
 * questions it asks. The Android answers are given in the order of the requests, first reading,
 * then writing.
 */
import { expect, test, vi } from 'vitest';
import { permissionToSavePhoto } from './permissionToSavePhoto';

/**
 * Vitest moves `vi.mock` above the imports, so what the factories use has to be hoisted as well.
 */
const { Platform, request, requestPermissionsAsync } = vi.hoisted(() => ({
  Platform: {},
  request: vi.fn<(name: string) => Promise<string>>(),
  requestPermissionsAsync: vi.fn<(isWriteOnly: boolean) => Promise<object>>(),
}));
vi.mock('react-native', () => ({ Platform, PermissionsAndroid: { request } }));
vi.mock('expo-media-library', () => ({ requestPermissionsAsync }));

test.each([
  ['android', 33, [], true],
  ['android', 32, ['granted', 'granted'], true],
  ['android', 32, ['denied', 'granted'], false],
  ['windows', '11', [], false],
])('%s %s, answered %j', async (OS, Version, answers, isAllowed) => {
  Object.assign(Platform, { OS, Version });
  request.mockReset();
  for (const answer of answers) request.mockResolvedValueOnce(answer);
  expect(await permissionToSavePhoto()).toBe(isAllowed);
  // Version 33 asks nothing, while 32 asks twice, even if the first answer is "denied".
  expect(request).toHaveBeenCalledTimes(answers.length);
});

test('iOS is asked for access to all photos only for an album', async () => {
  Object.assign(Platform, { OS: 'ios' });
  // Both calls are granted, but reading is limited to some photos: that's enough to add a picture,
  // not to find an album.
  requestPermissionsAsync.mockImplementation(async (isWriteOnly) => ({
    granted: true,
    accessPrivileges: isWriteOnly ? 'all' : 'limited',
  }));
  expect(await permissionToSavePhoto()).toBe(true);
  expect(await permissionToSavePhoto({ inAlbum: true })).toBe(false);
});
