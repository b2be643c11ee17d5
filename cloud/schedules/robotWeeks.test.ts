/*
 * Checks on which days a robot's schedule counts: between its first and last day, in the right
 * weeks, and by local dates.
 */
import { expect, test } from 'vitest';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { minuteOf } from './Plan';
import { isInSeason } from './robotWeeks';

/**
 * The week of the start counts, then every other one. After a start on Thursday 5 March, Sunday
 * the 8th is in, Monday the 9th is out and the 16th is in again.
 */
const everySecond = { weeks: 'RVC.SCHEDULE_DRAWER_WEEKS.EVERY_SECOND' };

// The second of March 2026 is a Monday.
test.each<[ScheduledProgram, string, boolean]>([
  [{}, '2026-03-20', true],
  [{ startDate: '2026-03-05', endDate: '2026-03-10' }, '2026-03-04', false],
  [{ startDate: '2026-03-05', endDate: '2026-03-10' }, '2026-03-10', true],
  [{ startDate: '2026-03-05', endDate: '2026-03-10' }, '2026-03-11', false],
  [{ startDate: '2026-03-05', endDate: '', ...everySecond }, '2026-03-08', true],
  [{ startDate: '2026-03-05', endDate: '', ...everySecond }, '2026-03-09', false],
  [{ startDate: '2026-03-05', endDate: '', ...everySecond }, '2026-03-16', true],
  [{ id: Date.parse('2026-03-05T09:00Z'), ...everySecond }, '2026-03-12', false],
])('a cleaning with %o on %s: %s', (program, day, isDue) => {
  expect(isInSeason(program, minuteOf(`${day}T21:30Z`))).toBe(isDue);
});

test('weekdays are those in the time zone of the home', () => {
  // 600 minutes is ten hours behind UTC, so 5 March begins there at 10:00 UTC.
  const program = { startDate: '2026-03-05', timezoneOffset: 600 };
  expect(['09:59', '10:00'].map((time) => isInSeason(program, minuteOf(`2026-03-05T${time}Z`)))).toEqual([false, true]);
});
