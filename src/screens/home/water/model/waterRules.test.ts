/*
 * Tests the arithmetic of quantities and statistics against a fixed clock. The statistics read the
 * current date themselves, so the expected values hold only for the frozen Wednesday. Most
 * statistics tests share the three records in `days`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getNewWaterQuantity, getNumberConverted, getPercentageValue } from './quantities';
import { getAverageIntakeData, getCalendarStats, getChartGoalLines, getElabStatisticsData } from './statistics';

// A Wednesday, in the week whose Sunday has only 23 hours in Europe.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 25, 9) }));
// Gives the real clock back, so the frozen one doesn't outlast a test.
afterEach(() => void vi.useRealTimers());

/**
 * The number isn't padded: use days of two digits, as `2026-03-9` would match no ISO date.
 */
const day = (date: number, amount: number, goal: number) => ({ date: `2026-03-${date}`, amount, goal });
/**
 * Sunday the 22nd belongs to the previous week. Tuesday the 24th has no record, and Wednesday
 * meets its goal exactly.
 */
const days = [day(22, 900, 2000), day(23, 1500, 2000), day(25, 2500, 2500)];

test('quantities', () => {
  // 4900 + 200 is above 5000 and therefore gives 0.
  expect([getNewWaterQuantity(4800, 200, '+'), getNewWaterQuantity(4900, 200, '+')]).toEqual([5000, 0]);
  expect([getNewWaterQuantity(300, 200, '-'), getNewWaterQuantity(300, 500, '-')]).toEqual([100, 0]);
  expect([getPercentageValue(0, 500), getPercentageValue(2000, 2500), getPercentageValue(2000, 10)]).toEqual([
    0, 125, 1,
  ]);
  expect([getNumberConverted('ml', 'cl', 255), getNumberConverted('l', 'cl', 1.5)]).toEqual([25.5, 150]);
});

test('a week counts up to today, and a day without a record against the usual goal', () => {
  expect(getAverageIntakeData(days, 'WEEKLY', 0)).toEqual({
    amount: 4000,
    goal: 6500,
    percentage: 62,
    level: 'MEDIUM',
  });
  // Seven days at 2000 make 14,000, although only Sunday has a record.
  expect(getAverageIntakeData(days, 'WEEKLY', -1)).toMatchObject({ amount: 900, goal: 14_000, level: 'LOW' });
  // February has no records here, so each of its 28 days counts with the usual goal.
  expect(getAverageIntakeData(days, 'MONTHLY', -1).goal).toBe(28 * 2000);
  // Without earlier data the month starts at its first record, the 25th. Otherwise 24 days at 2000
  // would be added to the goal.
  expect(getAverageIntakeData([day(25, 2500, 2500)], 'MONTHLY', 0, false)).toMatchObject({ percentage: 100 });
  expect(getAverageIntakeData(days, 'DAILY', 0).level).toBe('HIGH');
  expect(getAverageIntakeData(days, 'DAILY', -1)).toEqual({ amount: 0, goal: 2000, level: 'LOW' });
  expect(getCalendarStats(days, 'months', 0)).toEqual({ goalAchieved: 1, goalNotAchieved: 2 });
});

test('a single day stands alone in its own week', () => {
  expect(getElabStatisticsData(days, 'WEEKLY', 0, 0, 0).map(({ level }) => level)).toEqual([1, 0, 2, 0, 0, 0, 0]);
  expect(getElabStatisticsData(days, 'DAILY', 0, 0, 0).map(({ level }) => level)).toEqual([0, 0, 2, 0, 0, 0, 0]);
  // The last column is the Sunday that was chosen, three days before the frozen date.
  expect(getElabStatisticsData(days, 'DAILY', -3, 0, 0).at(-1)).toMatchObject({ amount: 900, isToday: true });
});

test('the line of the goal changes on the last day of the former goal', () => {
  // Monday and Tuesday have no records and fall back to 2000, which puts the step on Tuesday, the
  // second day.
  const raised = [25, 26, 27, 28, 29].map((date) => day(date, 0, 2500));
  const [before, step, after, ...more] = getChartGoalLines(raised, 'WEEKLY', 0, 0, 0);
  expect([before?.length, after?.length, more]).toEqual([2, 6, []]);
  expect(step).toEqual([
    { x: 'Tue', y: 2000, index: 2 },
    { x: 'Tue', y: 2500 },
  ]);
});
