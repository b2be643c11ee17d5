/*
 * Checks which channel a notification goes to, and when a timer is set a second time for exact
 * alarms. Spies stand in for the phone's answers, while the two services run for real as shared
 * instances.
 */
import { expect, test, vi } from 'vitest';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { PermissionsService } from '../permissions/PermissionsService';
import { PushLocalNotificationService } from './PushLocalNotificationService';

test('a timer’s own channel, which may be switched off, isn’t that of other notifications', async () => {
  vi.spyOn(permissions, 'check').mockResolvedValue('granted');
  const show = vi.spyOn(localNotifications, 'show').mockResolvedValue('id');
  const service = PushLocalNotificationService.getInstance();
  // Prepares only the drinks channel; a notification that names no channel must still go to 'kuv'.
  await service.startService({ channelId: 'kuv-drinks', channelName: 'Drinks' });
  await service.sendPushLocalNotification({ title: 'Roast', message: 'It’s ready' });
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ channelId: 'kuv' }));
  vi.restoreAllMocks();
});

const pause = () => new Promise((resolve) => setTimeout(resolve, 50));

// The last column lists the ids that show gets for the tea timer: none at first, then 'id' when
// it's set again. A timer due in 20 ms has passed after a pause of 50 ms, so its second call is
// missing.
test.each([
  ['is exact itself once that is allowed', 60_000, [undefined, 'id']],
  ['isn’t cancelled if it’s already due by then', 20, [undefined]],
])('the first timer asks Android to let the app be on time, and %s', async (_, dueInMs, ids) => {
  let notifications: PermissionStatus = 'blocked';
  vi.spyOn(permissions, 'check').mockImplementation(async (permission) =>
    permission === 'notifications' ? notifications : 'denied',
  );
  // The promise's executor runs at once and puts its resolver here, so the question stays open
  // until the test answers it.
  let allow = (_status: 'granted') => {};
  const ask = vi.spyOn(permissions, 'request').mockReturnValue(new Promise((resolve) => (allow = resolve)));
  const show = vi.spyOn(localNotifications, 'show').mockResolvedValue('id');
  await PushLocalNotificationService.getInstance().sendTimer({ title: 'Rice', message: 'It’s done', date: new Date() });
  await pause();
  expect(ask).not.toHaveBeenCalled();
  // Drops the rice timer's call, so that the counts below are the tea timer's alone.
  show.mockClear();
  // The question whether the app may notify is still open.
  notifications = 'denied';
  const timer = { title: 'Tea', message: 'It’s ready', date: new Date(Date.now() + dueInMs) };
  expect(await PushLocalNotificationService.getInstance().sendTimer(timer)).toBe('id');
  // Gives beOnTime time to find the status denied and wait for the person's answer.
  await new Promise((resolve) => setTimeout(resolve));
  expect(ask).not.toHaveBeenCalled();
  PermissionsService.getInstance().answered$.next({ permission: 'notifications', status: 'granted' });
  await vi.waitFor(() => expect(ask).toHaveBeenCalledExactlyOnceWith('exactAlarms'));
  await pause();
  // The timer is already set while the question is open; only the answer may set it again.
  expect(show).toHaveBeenCalledOnce();
  allow('granted');
  await pause();
  expect(show.mock.calls.map(([{ id }]) => id)).toEqual(ids);
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ ...timer, isTimer: true }));
  vi.restoreAllMocks();
});
