/*
 * Exercises the permission service against spied `check` and `request` calls, while its record of
 * refusals goes through the storage. Destroying the instance plays a restart: the next `service()`
 * call begins without the cached record and reads it back from the storage. Hence each test starts
 * with 'denied' as the default answer, a new instance and an empty storage.
 */
import { firstValueFrom } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { permissions } from '@/platform/permissions/permissions';
import { storage } from '@/platform/storage/storage';
import { PermissionsService } from './PermissionsService';

const service = () => PermissionsService.getInstance();
const check = vi.spyOn(permissions, 'check');
const request = vi.spyOn(permissions, 'request');

beforeEach(async () => {
  vi.clearAllMocks();
  check.mockResolvedValue('denied');
  request.mockResolvedValue('denied');
  PermissionsService.destroyInstance();
  await Promise.all((await storage.getAllKeys()).map(storage.removeItem));
});

test('the person is asked once for each permission, even after a restart or for several at a time', async () => {
  const askOnce = (permission: 'location' | 'camera') => firstValueFrom(service().checkOrRequestOnce(permission));
  // Both refusals are noted at the same time. Each note builds on the promise that the former one
  // left, so the stored record ends up with both keys; otherwise the next instance would ask again
  // for one of them.
  expect(await Promise.all([askOnce('location'), askOnce('camera')])).toEqual(['denied', 'denied']);
  PermissionsService.destroyInstance();
  expect(await Promise.all([askOnce('location'), askOnce('camera')])).toEqual(['blocked', 'blocked']);
  expect(request).toHaveBeenCalledTimes(2);

  await firstValueFrom(service().checkOrRequest('location'));
  expect(request).toHaveBeenCalledTimes(3);
  check.mockResolvedValue('granted');
  expect(await askOnce('location')).toBe('granted');
});

test('a permission that was given for one visit only can be asked for again', async () => {
  const ask = () => firstValueFrom(service().checkOrRequestOnce('camera'));
  request.mockResolvedValue('granted');
  expect(await ask()).toBe('granted');
  // `check` still says 'denied', as after a grant that has run out. The grant left no refusal in
  // the record, so the question may be shown again.
  expect([await firstValueFrom(service().mayBeAsked('camera')), await ask()]).toEqual([true, 'granted']);

  request.mockResolvedValue('denied');
  expect([await ask(), await ask()]).toEqual(['denied', 'blocked']);
  // One granted check also wipes the noted refusal from the storage, so the new instance may ask
  // although `check` is back to 'denied'.
  check.mockResolvedValueOnce('granted');
  await firstValueFrom(service().checkOnly('camera'));
  PermissionsService.destroyInstance();
  expect(await firstValueFrom(service().mayBeAsked('camera'))).toBe(true);
});

test('a check shows no dialog, and a limited permission does not count', async () => {
  for (const status of ['denied', 'limited', 'unavailable', 'granted'] as const) {
    check.mockResolvedValue(status);
    expect(await firstValueFrom(service().checkOnly('location'))).toBe(status === 'granted' ? 'granted' : 'blocked');
  }
  expect(request).not.toHaveBeenCalled();
  expect(await storage.getItem('@geolocalPermissionAllowedAtLeastOnce')).toBe('true');
});

test('a permission without an answer in two seconds counts as denied, and a late answer is reported', async () => {
  vi.useFakeTimers();
  let answer = (_: 'granted') => {};
  // Both requests below get this same promise, so one late answer settles the one that timed out
  // as well as the patient one.
  request.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const told = vi.fn<(answer: object) => void>();
  service().answered$.subscribe(told);
  const asked = firstValueFrom(service().request('camera'));
  await vi.advanceTimersByTimeAsync(2000);
  const patient = firstValueFrom(service().requestPatiently('camera'));
  expect(await asked).toBe('blocked');
  await vi.advanceTimersByTimeAsync(60_000);
  answer('granted');
  expect(await patient).toBe('granted');
  await vi.waitFor(() => expect(told).toHaveBeenCalledWith({ permission: 'camera', status: 'granted' }));
  vi.useRealTimers();
});

test.each([
  ['fails', () => request.mockRejectedValue(new Error('no window'))],
  ['finds a damaged record', () => storage.setItem('@kuv/requestedPermissions', '{"cam')],
])('a permission dialog that %s counts as denied', async (_, prepare) => {
  await prepare();
  // 'blocked' comes from the catch in `ask`; a question that was merely refused would give
  // 'denied'.
  expect(await firstValueFrom(service().request('camera'))).toBe('blocked');
});
