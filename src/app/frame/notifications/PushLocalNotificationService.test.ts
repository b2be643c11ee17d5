import { expect, test, vi } from 'vitest';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import { PushLocalNotificationService } from './PushLocalNotificationService';

const pause = () => new Promise((resolve) => setTimeout(resolve, 50));

test.each([
  ['is exact itself once that is allowed', 60_000, [undefined, 'id']],
  ['isn’t cancelled if it’s already due by then', 20, [undefined]],
])('the first timer asks Android to let the app be on time, and %s', async (_, dueInMs, ids) => {
  vi.spyOn(permissions, 'check').mockResolvedValue('denied');
  let allow = (_status: 'granted') => {};
  const ask = vi.spyOn(permissions, 'request').mockReturnValue(new Promise((resolve) => (allow = resolve)));
  const show = vi.spyOn(localNotifications, 'show').mockResolvedValue('id');
  const timer = { title: 'Tea', message: 'It’s ready', date: new Date(Date.now() + dueInMs) };
  expect(await PushLocalNotificationService.getInstance().sendTimer(timer)).toBe('id');
  await vi.waitFor(() => expect(ask).toHaveBeenCalledExactlyOnceWith('exactAlarms'));
  await pause();
  expect(show).toHaveBeenCalledOnce();
  allow('granted');
  await pause();
  expect(show.mock.calls.map(([{ id }]) => id)).toEqual(ids);
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ ...timer, isTimer: true }));
  vi.restoreAllMocks();
});
