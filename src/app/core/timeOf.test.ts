/*
 * Checks that one instant is read alike from each accepted spelling.
 */
import { expect, test } from 'vitest';
import { timeOf } from './timeOf';

test.each([
  '2026-03-12T08:30:00.000Z',
  '2026-03-12T08:30:00',
  '2026-03-12T08:30',
  '2026-03-12 08:30:00',
  '2026-03-12T09:30+01:00',
  1_773_304_200,
  '1773304200',
  '1773304200000',
])('%s is half past eight, UTC', (time) =>
  expect(new Date(timeOf(time)).toISOString()).toBe('2026-03-12T08:30:00.000Z'),
);

// The last has digits only, so it counts as milliseconds, more than a Date can hold.
test.each([undefined, null, '', 'soon', '20260312083000000'])('%s is no time', (time) =>
  expect(timeOf(time)).toBeNaN(),
);
