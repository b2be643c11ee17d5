/*
 * Checks the limits and column counts of periods, and the sorting of records into columns. The
 * cases fix today's date, so the results don't depend on when the tests run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { columnsOf, columnTotals, periodOf } from './periods';

// Without this the stubbed time zone would carry over into later tests.
afterEach(() => vi.unstubAllEnvs());

// The two cases for Sunday 15 March differ only in the first weekday: with 0 the day ends its
// week, with 6 it begins one. The month case starts from a 31st, which February doesn't have.
test.each([
  ['day', -1, '2026-03-01', 0, '2026-02-28', '2026-02-28', 24],
  ['week', 0, '2026-03-15', 0, '2026-03-09', '2026-03-15', 7],
  ['week', 0, '2026-03-15', 6, '2026-03-15', '2026-03-21', 7],
  ['week', -1, '2026-01-07', 0, '2025-12-29', '2026-01-04', 7],
  ['month', -1, '2024-03-31', 0, '2024-02-01', '2024-02-29', 29],
  ['halfYear', 0, '2026-07-01', 0, '2026-07-01', '2026-12-31', 6],
  ['halfYear', -1, '2026-06-30', 0, '2025-07-01', '2025-12-31', 6],
  ['year', -2, '2026-05-05', 0, '2024-01-01', '2024-12-31', 12],
] as const)('%s %i from %s, weeks beginning on day %i', (unit, offset, today, weekStart, from, to, columns) => {
  const period = periodOf(unit, offset, today, weekStart);
  expect(period).toMatchObject({ from, to });
  expect(columnsOf(period)).toHaveLength(columns);
});

test.each(['America/Los_Angeles', 'Pacific/Auckland'])(
  'records count on their own day in %s, also when the clocks change',
  (zone) => {
    vi.stubEnv('TZ', zone);
    const records = [
      { at: '2026-03-02', value: 1 },
      { at: '2026-03-08', value: '2' },
      { at: new Date(2026, 2, 8, 23, 59), value: 3 },
      { at: '2026-03-09', value: 100 },
      { at: '2026-03-04', value: null },
      { at: 'never', value: 100 },
    ];
    // 8 March gets 2 + 3 = 5, from a text and from a time just before midnight.
    expect(columnTotals(periodOf('week', -1, '2026-03-09'), records)).toEqual([1, 0, 0, 0, 0, 0, 5]);
    // March is the third column and gets 1 + 2 + 3 + 100 = 106, without the record whose date is
    // "never".
    expect(columnTotals(periodOf('halfYear', 0, '2026-03-09'), records)).toEqual([0, 0, 106, 0, 0, 0]);
    expect(columnTotals(periodOf('day', 0, '2026-03-08'), records).at(-1)).toBe(3);
  },
);
