import { afterEach, beforeAll, expect, test } from 'vitest';
import appTexts from '@/generated/texts/app.en.json';
import { dayText, isoDay, minutesOfTime, nearDayText, shownWeekdays, timeText, weekdayOf, weekdaysText } from './dates';
import { addTexts, speak } from './translate';
import { numberText, temperatureText, withUnit } from './units';

beforeAll(() => addTexts(appTexts));
afterEach(() => speak('en', {}));

test('days count from Monday, and are shown from the day with which the language begins its week', () => {
  expect([weekdayOf('2026-03-09'), weekdayOf('2026-03-15')]).toEqual([0, 6]);
  expect(shownWeekdays()[0]).toBe(0);
  speak('he', {});
  expect(shownWeekdays()).toEqual([6, 0, 1, 2, 3, 4, 5]);
});

test.each([
  [[6, 5, 4, 3, 2, 1, 0], 'Every day'],
  [[0, 1, 2, 3, 4], 'Monday to Friday'],
  [[6, 0], 'Mon, Sun'],
  [[4], 'Friday'],
  [[], ''],
])('the days %j read "%s"', (days, text) => expect(weekdaysText(days)).toBe(text));

test.each([
  ['00:30', '00:30', '12:30 AM'],
  ['12:00', '12:00', '12:00 PM'],
  ['7:05', '07:05', '7:05 AM'],
  ['--', '--:--', '--:--'],
])('%s on either clock', (time, of24, of12) => {
  expect([timeText(time, true), timeText(time, false)]).toEqual([of24, of12]);
});

test('days are told by their nearness, and what is no date or time as nothing', () => {
  const now = new Date(2026, 0, 1, 0, 10);
  expect(['2026-01-01', '2025-12-31', '2025-12-30', '2026-03-12', 'soon'].map((day) => nearDayText(day, now))).toEqual([
    'Today',
    'Yesterday',
    '30 December 2025',
    '12 March',
    '',
  ]);
  expect(isoDay('2026-01-01')).toBe('2026-01-01');
  expect(dayText(undefined)).toBe('');
  expect(minutesOfTime('')).toBeNaN();
});

test('a reading is written out, keeps its sign, and is never 0 for being missing', () => {
  expect([withUnit(1230, 'kWh'), withUnit('45', '%'), numberText(-0.01), numberText(22.54)]).toEqual([
    '1230 kWh',
    '45%',
    '0',
    '22.5',
  ]);
  expect([temperatureText('-18'), temperatureText(22.5, '°F')]).toEqual(['-18 °C', '73 °F']);
  for (const missing of [undefined, null, '', ' ', 'off', Number.NaN])
    expect(temperatureText(missing, '°F')).toBe('--');
});
