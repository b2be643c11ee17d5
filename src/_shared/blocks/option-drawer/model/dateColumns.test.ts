import { expect, test } from 'vitest';
import { dateColumns, nearestDay, partsOfDay } from './dateColumns';

const bounds = { earliest: '2026-12-29', latest: '2028-03-02' };

test('the wheels offer only days that exist within the bounds', () => {
  expect(dateColumns(partsOfDay('2026-12-30'), bounds)).toEqual({
    day: [29, 30, 31],
    month: [11],
    year: [2026, 2027, 2028],
  });
  expect(dateColumns(partsOfDay('2028-03-01'), bounds)).toMatchObject({ day: [1, 2], month: [0, 1, 2] });
  expect(nearestDay({ year: 2028, month: 1, day: 31 }, bounds)).toBe('2028-02-29');
  expect(nearestDay({ year: 2026, month: 1, day: 31 }, bounds)).toBe(bounds.earliest);
});
