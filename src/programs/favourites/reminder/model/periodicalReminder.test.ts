/*
 * Checks the path from a draft to a saved reminder and back, its summary, and when it may be
 * saved. The clock is fixed because the conversion to UTC depends on the current date.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import texts from '../../texts/en.json';
import { draftOf, getReminderDataRecap, isAnswered, reminderOf } from './periodicalReminder';

addTexts(texts);
// On a day on which the clocks change, a time before the change would read an hour later or earlier.
beforeEach(() => void vi.setSystemTime('2026-01-14T12:00'));
// Otherwise the time zone and the clock set here would carry over to the tests that follow.
afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

/**
 * Days and months are out of order, and weeks and months are filled in even for the weekly case,
 * so that sorting and leaving out can both be seen.
 */
const chosen = { on: true, days: [2, 0], weekN: [1], months: [10, 0], time: '00:05' };

test('a reminder is kept in UTC, with only what its frequency asks for, and read back as it was chosen', () => {
  // Kolkata is 330 minutes ahead of UTC, so 00:05 there is 18:35 UTC on the day before. The days
  // still stay as chosen and aren't shifted with the hour.
  vi.stubEnv('TZ', 'Asia/Kolkata');
  const weekly = reminderOf({ ...chosen, frequency: 0 });
  expect(weekly).toEqual({
    frequency: 0,
    days: [0, 2],
    weekN: null,
    months: null,
    hours: 18,
    minutes: 35,
    timezoneOffset: -330,
  });
  expect(draftOf(weekly)).toMatchObject({ days: [0, 2], time: '00:05' });
  expect(reminderOf({ ...chosen, frequency: 0, on: false })).toBeNull();
});

test.each([
  [0, 'Every MONDAY, WEDNESDAY at 00:05'],
  [2, 'Second week of January, November, on MONDAY, WEDNESDAY at 00:05'],
  [undefined, ''],
] as const)('the summary of frequency %s', (frequency, recap) => {
  expect(getReminderDataRecap(reminderOf({ ...chosen, frequency }))).toBe(recap);
});

test('a reminder without any due date is not saved', () => {
  const saves = (changes: object) => isAnswered('FREQUENCY', { ...chosen, frequency: 1, ...changes });
  expect([{ frequency: undefined }, { weekN: [] }, { days: [] }].map(saves)).toEqual([false, false, false]);
  expect([{ months: [] }, { on: false, days: [] }].map(saves)).toEqual([true, true]);
});
