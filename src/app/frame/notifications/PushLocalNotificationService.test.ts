import { expect, test, vi } from 'vitest';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import { PushLocalNotificationService } from './PushLocalNotificationService';

test('the first timer asks Android to let the app be on time, and doesn’t wait for the answer', async () => {
  vi.spyOn(permissions, 'check').mockResolvedValue('denied');
  const ask = vi.spyOn(permissions, 'request').mockReturnValue(new Promise(() => {}));
  const show = vi.spyOn(localNotifications, 'show').mockResolvedValue('id');
  const timer = { title: 'Tea', message: 'It’s ready', date: new Date() };
  expect(await PushLocalNotificationService.getInstance().sendTimer(timer)).toBe('id');
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ isTimer: true }));
  await vi.waitFor(() => expect(ask).toHaveBeenCalledExactlyOnceWith('exactAlarms'));
});
