/*
 * Checks in which minutes schedules start and end, first for each kind of repetition and then
 * across changes of the clock. Moments are whole minutes in UTC, as `startsAt` and `endsAt`
 * expect.
 */
import { expect, test } from 'vitest';
import { endsAt, minuteOf, startsAt, type Times } from './Plan';

/** Eight hours west of Greenwich, where Sunday night is Monday in UTC. */
const west = { timezoneOffset: 480, start: '22:00', end: '06:00' };
/**
 * A Saturday, and the 31st: monthly runs therefore fall on 30 November, and 7 November is again a
 * Saturday.
 */
const first = { ...west, dateISOstart: '2026-10-31T22:00-08:00' };

test.each<[Times, string, boolean]>([
  [{ ...west, frequency: 'weekly', days: [6] }, '2026-12-27', true],
  [{ ...west, frequency: 'weekly', days: ['0'] }, '2026-12-27', false],
  [{ ...first, frequency: 'daily' }, '2026-10-30', false],
  [{ ...first, frequency: 'once', days: [5] }, '2026-11-07', false],
  [{ ...first, frequency: '15days' }, '2026-11-15', true],
  [{ ...first, frequency: 'monthly' }, '2026-11-30', true],
  [{ ...first, frequency: 'every3months' }, '2026-12-31', false],
  [{ ...first, frequency: 'every3months' }, '2027-01-31', true],
])('%o on %s', (times, day, runs) => {
  // The run lasts 480 minutes, from 22:00 to 06:00. One minute after the start, nothing may be
  // due.
  const evening = minuteOf(`${day}T22:00-08:00`);
  expect([startsAt(times, evening), endsAt(times, evening + 480), startsAt(times, evening + 1)]).toEqual([
    runs,
    runs,
    false,
  ]);
});

// In March 02:30 doesn't exist, and the run starts at 03:30 local time; in October it comes twice,
// and only the first counts.
test.each([
  ['07:00', '09:00', '2027-03-28', '05:00', '07:00'],
  ['01:00', '06:00', '2027-03-28', '00:00', '04:00'],
  ['02:30', '06:00', '2027-03-28', '01:30', '04:00'],
  ['02:30', '06:00', '2027-10-31', '00:30', '05:00'],
])('%s to %s in Rome, on %s when the clocks change, runs once', (start, end, day, ...inUtc) => {
  const times = { start, end, frequency: 'daily', timezoneOffset: -60, timeZone: 'Europe/Rome' };
  const morning = Array.from({ length: 12 * 60 }, (_, index) => minuteOf(day) + index);
  expect([startsAt, endsAt].map((isDue) => morning.filter((minute) => isDue(times, minute)))).toEqual(
    inUtc.map((time) => [minuteOf(`${day}T${time}Z`)]),
  );
});
