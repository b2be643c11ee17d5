/*
 * Checks how a schedule yields its dates and how edits keep it valid. Most cases start on the same
 * Wednesday and change one property of a timing. Expected dates are written out, so a change to
 * the date arithmetic shows up as a different day.
 */
import { expect, test } from 'vitest';
import type { PetTaskTiming } from '@/services/model/records/PetTask';
import { taskDays } from './taskDays';
import {
  canRemindOnPreviousDay,
  chosenWeekdays,
  defaultTaskTiming,
  emptyTaskTiming,
  frequenciesOf,
  timingProblem,
  withTimingValue,
  withWeekdays,
} from './taskTiming';

/** A Wednesday. */
const start = '2026-03-25';
const every = (frequency: string, frequencyType: string, more: PetTaskTiming = {}) => ({
  startDate: start,
  frequency,
  frequencyType,
  ...more,
});

// In the case of every second week, counting starts from Monday 23 March, the week of the start.
// That Monday is before the start and is skipped, the 26th and 29th follow, and two weeks after
// the 23rd comes 6 April.
test.each<[string, PetTaskTiming, string[]]>([
  ['once', emptyTaskTiming(start), ['2026-03-25']],
  [
    'every second day, also over a change of the clocks',
    every('2', 'DAILY'),
    ['2026-03-25', '2026-03-27', '2026-03-29'],
  ],
  [
    'every second week on Monday, Thursday and Sunday',
    every('2', 'WEEKLY', { frequencyDays: ['0', '1', '4'] }),
    ['2026-03-26', '2026-03-29', '2026-04-06'],
  ],
  ['until its end', every('1', 'WEEKLY', { frequencyDays: ['3'], endsAt: '2026-04-01' }), ['2026-03-25', '2026-04-01']],
  [
    'on the last day of months that are shorter',
    every('1', 'MONTHLY', { startDate: '2026-12-31' }),
    ['2026-12-31', '2027-01-31', '2027-02-28'],
  ],
])('a task happens %s', (_, timing, days) => {
  expect(taskDays(timing, timing.startDate ?? '', 3)).toEqual(days);
});

test('what began long ago goes on from today', () => {
  // 1 January is 282 days after the start, a multiple of 3, so the rhythm still counts from the
  // start and not from `from`.
  expect(taskDays(every('3', 'DAILY'), '2027-01-01', 2)).toEqual(['2027-01-01', '2027-01-04']);
  expect(taskDays(emptyTaskTiming(start), '2027-01-01', 2)).toEqual([]);
});

test('another unit forgets a number that it doesn’t offer, and weekdays that don’t count', () => {
  expect(frequenciesOf('MONTHLY')).toHaveLength(12);
  expect(frequenciesOf()).toHaveLength(6);
  const monthly = every('12', 'MONTHLY');
  const weekly = withTimingValue(monthly, { frequencyType: 'WEEKLY' });
  // Weeks offer only 1 to 4, so "12" falls back to "1", and the weekday is that of the start, "3"
  // for Wednesday.
  expect(weekly).toMatchObject({ frequency: '1', frequencyDays: ['3'] });
  expect(withTimingValue(weekly, { frequencyType: 'DAILY' }).frequencyDays).toEqual([]);
});

test('the only weekday goes along with the first day, and several stay', () => {
  const weekly = defaultTaskTiming(start);
  // 27 March is a Friday, "5".
  expect(withTimingValue(weekly, { startDate: '2026-03-27' }).frequencyDays).toEqual(['5']);
  const twice = { ...weekly, frequencyDays: ['3', '6'] };
  expect(withTimingValue(twice, { startDate: '2026-03-27' }).frequencyDays).toEqual(['3', '6']);
});

test('a daily task shows the whole week, and becomes weekly when a day is taken from it', () => {
  const daily = every('1', 'DAILY', { frequencyDays: [] });
  expect(chosenWeekdays(daily)).toEqual([0, 1, 2, 3, 4, 5, 6]);
  // Every second day falls on changing weekdays, so there is no selection to show.
  expect(chosenWeekdays(every('2', 'DAILY'))).toBeUndefined();
  // Positions count from Monday as 0, while stored values count from Sunday as "0", so 6 becomes
  // "0".
  expect(withWeekdays(daily, [0, 6])).toMatchObject({ frequencyType: 'WEEKLY', frequencyDays: ['1', '0'] });
});

// In the last case only Mondays count: 23 March is before the start and 30 March is after the end,
// so nothing is left between them.
test.each<[string | undefined, PetTaskTiming]>([
  [undefined, defaultTaskTiming(start)],
  ['PET.ADD_TASK.NO_WEEKDAY', { ...defaultTaskTiming(start), frequencyDays: [] }],
  ['PET.ADD_TASK.END_BEFORE_START', { ...defaultTaskTiming(start), endsAt: '2026-03-24' }],
  ['PET.ADD_TASK.NEVER_HAPPENS', { ...defaultTaskTiming(start), frequencyDays: ['1'], endsAt: '2026-03-28' }],
])('it can’t go on with %s', (problem, timing) => {
  expect(timingProblem(timing)).toBe(problem);
});

// The occurrence must be at least two days away. On the 24th the search begins at the 26th and
// misses the single day, on the 23rd it begins at the 25th and finds it.
test.each([
  ['2026-03-24', false],
  ['2026-03-23', true],
])('a reminder on the day before, asked for on %s: %s', (today, canRemind) => {
  expect(canRemindOnPreviousDay(emptyTaskTiming(start), today)).toBe(canRemind);
  // Otherwise a weekly task would lose its reminder when it's edited on the day itself.
  expect(canRemindOnPreviousDay(defaultTaskTiming(start), today)).toBe(true);
});
