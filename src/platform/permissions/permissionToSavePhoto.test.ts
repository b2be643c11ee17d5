import { expect, test, vi } from 'vitest';
import { permissionToSavePhoto } from './permissionToSavePhoto.ts';

const { Platform, request } = vi.hoisted(() => ({ Platform: {}, request: vi.fn<(name: string) => Promise<string>>() }));
vi.mock('react-native', () => ({ Platform, PermissionsAndroid: { request } }));
vi.mock('./permissions', () => ({ permissions: { request } }));

test.each([
  ['android', 33, [], true],
  ['android', 32, ['granted', 'granted'], true],
  ['android', 32, ['denied', 'granted'], false],
  ['ios', '18', ['granted'], true],
  ['ios', '18', ['limited'], false],
  ['windows', '11', [], false],
])('%s %s, answered %j', async (OS, Version, answers, isAllowed) => {
  Object.assign(Platform, { OS, Version });
  request.mockReset();
  for (const answer of answers) request.mockResolvedValueOnce(answer);
  expect(await permissionToSavePhoto()).toBe(isAllowed);
  expect(request).toHaveBeenCalledTimes(answers.length);
});
