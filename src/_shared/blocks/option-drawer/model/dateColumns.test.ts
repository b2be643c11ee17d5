/*
 * Checks the options of the wheels and the day that a turn leads to, mostly where a bound or a
 * short month interferes.
 */
import { expect, test } from 'vitest';
import { dateColumns, nearestDay, partsOfDay, turnedDay } from './dateColumns';

const bounds = { earliest: '2026-12-29', latest: '2028-03-02' };

test('the wheels offer only days that exist within the bounds', () => {
  expect(dateColumns(partsOfDay('2026-12-30'), bounds)).toEqual({
    day: [29, 30, 31],
    month: [11, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
    year: [2026, 2027, 2028],
  });
  expect(dateColumns(partsOfDay('2028-03-01'), bounds)).toMatchObject({ day: [1, 2] });
  // Both years must offer the same order, December to February, or the wheel's rows would change
  // in passing from one year to the other.
  const winter = { earliest: '2026-12-29', latest: '2027-02-10' };
  for (const day of ['2026-12-30', '2027-01-05'])
    expect(dateColumns(partsOfDay(day), winter)).toMatchObject({ month: [11, 0, 1] });
  expect(nearestDay({ year: 2028, month: 1, day: 31 }, bounds)).toBe('2028-02-29');
  expect(nearestDay({ year: 2026, month: 1, day: 31 }, bounds)).toBe(bounds.earliest);
});

// In the last row December 2028 is beyond the latest day, so the turn goes back to 2027.
test.each([
  ['2026-12-31', 0, '2027-01-31'],
  ['2026-12-31', 1, '2027-02-28'],
  ['2027-01-05', 11, '2027-12-05'],
  ['2028-02-05', 11, '2027-12-05'],
])('on %s the wheel of months, turned to %i, leads to %s', (day, month, expected) => {
  expect(turnedDay(partsOfDay(day), 'month', month, bounds)).toBe(expected);
});
