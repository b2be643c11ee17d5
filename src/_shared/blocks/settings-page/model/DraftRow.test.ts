/*
 * Pins down the proposed time: rounded down to the step, or an hour after the start.
 */
import { expect, it } from 'vitest';
import { firstTime } from './DraftRow';

it('begins with a time that can be confirmed', () => {
  const now = new Date('2026-03-09T13:07:00');
  expect(firstTime(now, undefined)).toBe('13:07');
  expect(firstTime(now, '', 15)).toBe('13:00');
  expect(firstTime(now, '20:30')).toBe('21:30');
  // An hour later would be minute 1470, so the last minute of the day, 1439, is used.
  expect(firstTime(now, '23:30')).toBe('23:59');
});
