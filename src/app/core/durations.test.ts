/*
 * Checks how durations given by the cloud convert to a unit, and how minutes are worded in
 * different languages.
 */
import { expect, test } from 'vitest';
import { DAY_MS, durationIn, hoursAndMinutes, MINUTE_MS } from './durations';
import { speak } from './translate';

// "P1M1W" counts a month as 30 days, so it's 30 + 7 = 37.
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

test('minutes aren’t written as metres', () => {
  expect([84, 60, 0].map(hoursAndMinutes)).toEqual(['1h 24m', '1h', '0m']);
  // The language stays switched from here, so the English wording is checked first.
  speak('fr', {});
  expect([84, 60, 0].map((minutes) => hoursAndMinutes(minutes).replaceAll('\u00A0', ' '))).toEqual([
    '1 h 24 min',
    '1 h',
    '0 min',
  ]);
});
