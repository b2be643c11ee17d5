/*
 * Checks to which instant a task is put off and what becomes of its list of dates. The device's
 * zone is fixed, so the expected UTC instants are the same on every machine.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { PetTask } from '@/services/model/records/PetTask';
import { getNextNotificationDateOnPostpone, postponed } from './petTaskDates';

beforeAll(() => void vi.stubEnv('TZ', 'Europe/Rome'));
afterAll(() => void vi.unstubAllEnvs());

// The clock time stays while the offset may change: 09:00 in Rome is 07:00Z on 31 March, as summer
// time starts that night. A date without a time moves to the next local midnight, 23:00Z in
// winter.
test.each([
  ['in the same zone', '2024-03-01T09:00', 'Europe/Rome', null, '2024-03-02T08:00:00.000Z'],
  ['into summer time', '2024-03-30T09:00', 'Europe/Rome', null, '2024-03-31T07:00:00.000Z'],
  ['by the clock of the task’s zone', '2024-03-09T09:00', 'America/New_York', null, '2024-03-10T13:00:00.000Z'],
  ['without a zone', '2024-03-01', undefined, undefined, '2024-03-01T23:00:00.000Z'],
  ['in an unknown zone', '2024-03-01', 'Nowhere', undefined, '2024-03-01T23:00:00.000Z'],
  ['to its last day', '2024-03-01T09:00', 'Europe/Rome', '2024-03-02', '2024-03-02T08:00:00.000Z'],
  ['not past its end', '2024-03-02T09:00', 'Europe/Rome', '2024-03-02', null],
  ['not without a date', undefined, 'Europe/Rome', null, null],
])('a task is put off %s', (_, nextNotificationDate, timezone, endsAt, due) => {
  expect(getNextNotificationDateOnPostpone({ nextNotificationDate, timezone, endsAt })).toBe(due);
});

// The new day takes the place of the first two dates, so 01, 02, 03 doesn't end up with 02 twice.
test.each([
  [
    ['01', '02', '03'],
    ['02', '03'],
  ],
  [
    ['01', '08', '15'],
    ['02', '15'],
  ],
  [['01'], ['02']],
])('of the days %j there remain %j', (before, after) => {
  const inMarch = (days: string[]) => days.map((day) => `2024-03-${day}`);
  const task: PetTask = { id: 'a', taskName: '', category: '', nextNotificationDate: '2024-03-01' };
  expect(postponed({ ...task, taskDates: inMarch(before) })).toMatchObject({
    nextNotificationDate: '2024-03-02',
    taskDates: inMarch(after),
  });
});
