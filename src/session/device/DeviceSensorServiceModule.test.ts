/*
 * Checks when the reminder for a waiting cycle is due and what ends it. The clock is faked, the
 * accelerometer's listener is caught in `move`, and the notifications are spies, so a test sets a
 * time, feeds in readings and looks at what was shown or cancelled. Each scheduled date it expects
 * is the wake-up time plus one hour.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Service } from '@/app/core/Service';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import { accelerometer } from '@/platform/sensors/accelerometer';
import type { Acceleration } from '@/platform/sensors/types';
import { DeviceSensorServiceModule } from './DeviceSensorServiceModule';

const show = vi.spyOn(localNotifications, 'show').mockResolvedValue('later');
const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
const leave = vi.fn<() => void>();
let move = (_: Acceleration) => {};

const start = async (now: string, wakeUpTime: string, startsIn?: number) => {
  vi.setSystemTime(new Date(now));
  const sensor = DeviceSensorServiceModule.getInstance();
  sensor.initialize('washer', wakeUpTime, 'Resume?', startsIn);
  await sensor.startListening();
  return sensor;
};
/**
 * Two readings that lie hypot(0, 0.7, 0.3) = 0.76 apart, well over the threshold of 0.3. Both are
 * needed, because a first reading has nothing to be compared with.
 */
const pickUp = () =>
  [
    { x: 0, y: 0, z: 1 },
    { x: 0, y: 0.7, z: 0.7 },
  ].forEach((reading) => move(reading));

beforeEach(() => {
  vi.useFakeTimers();
  // Forgets the calls but keeps the resolved values that were set once at the top.
  vi.clearAllMocks();
  vi.spyOn(permissions, 'check').mockResolvedValue('granted');
  vi.spyOn(accelerometer, 'subscribe').mockImplementation((listener) => {
    move = listener;
    return leave;
  });
});
afterEach(() => {
  Service.destroyServices();
  vi.useRealTimers();
});

test('the reminder comes when the phone is picked up after the hour, once, and not during the night', async () => {
  await start('2026-03-01T23:10:00', '07:45');
  // 07:45 on 1 March is already over at 23:10, so the wake-up moves to 2 March, and the phone's
  // own reminder to 08:45.
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ date: new Date('2026-03-02T08:45:00') }));
  pickUp();
  vi.setSystemTime(new Date('2026-03-02T07:44:00'));
  pickUp();
  expect(show).toHaveBeenCalledOnce();
  vi.setSystemTime(new Date('2026-03-02T07:45:00'));
  // Only hypot(0.01, 0.01) = 0.014 away from the last reading: the hour has come, but the phone is
  // just lying there.
  move({ x: 0, y: 0.69, z: 0.71 });
  expect(show).toHaveBeenCalledOnce();
  pickUp();
  expect(show).toHaveBeenLastCalledWith({ channelId: 'kuv', title: 'Kuv', message: 'Resume?' });
  expect(leave).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(cancel).toHaveBeenCalledWith('night-wash-washer'));
});

test('an hour that is still to come is today, and a cycle that no longer waits needs no reminder', async () => {
  const sensor = await start('2026-03-02T01:00:00', '07:00');
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ date: new Date('2026-03-02T08:00:00') }));
  await sensor.stopReminding('dryer');
  // The dryer's notification is cancelled by its id, but the sensor stays on, as it watches for
  // the washer.
  expect([cancel.mock.lastCall, leave.mock.calls]).toEqual([['night-wash-dryer'], []]);
  await sensor.stopReminding('washer');
  expect(cancel).toHaveBeenCalledWith('night-wash-washer');
  expect(leave).toHaveBeenCalledOnce();
});

test('a cycle that is scheduled in the morning for the evening waits for the next morning', async () => {
  // 06:30 plus 960 minutes is 22:30. 07:00 of that day lies before it, so the wake-up is on 3
  // March.
  await start('2026-03-02T06:30:00', '07:00', 16 * 60);
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ date: new Date('2026-03-03T08:00:00') }));
});

// The clocks change in these two nights. Adding 420 minutes to midnight would give 08:00 in March
// and 06:00 in October, so the time must be set on the clock.
test.each(['2026-03-29', '2026-10-25'])('the hour is that of the clock in the night to %s, too', async (day) => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  onTestFinished(() => void vi.unstubAllEnvs());
  await start(`${day}T01:00:00`, '07:00');
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ date: new Date(`${day}T08:00:00`) }));
});

test('a reminder from before a restart can be cancelled', async () => {
  await start('2026-03-02T01:00:00', '07:00');
  const { id } = show.mock.lastCall![0];
  // Destroying the service cancels the reminder too, hence the clearing below. The new instance
  // knows no appliance and must derive the id from the address it's given.
  Service.destroyServices();
  cancel.mockClear();
  await DeviceSensorServiceModule.getInstance().stopReminding('washer');
  expect(cancel).toHaveBeenCalledExactlyOnceWith(id);
});
