import { expect, test } from 'vitest';
import { DAY_MS, durationIn, MINUTE_MS } from './durations';

test.each([
  [DAY_MS, 7, 7],
  [DAY_MS, '7', 7],
  [DAY_MS, 'P7D', 7],
  [DAY_MS, 'P1M1W', 37],
  [MINUTE_MS, 'PT1H30M', 90],
  [MINUTE_MS, 'P', undefined],
  [MINUTE_MS, 'a week', undefined],
  [MINUTE_MS, null, undefined],
])('in units of %i ms, %j is %j', (unit, duration, expected) => {
  expect(durationIn(unit, duration)).toBe(expected);
});
