/*
 * Checks how days, times, temperatures and numbers are turned into text, and how names are sorted,
 * in several languages and time zones. The texts are added once for the whole run, since the
 * expected words come from them. Language and time zone are global state: a test switches them
 * midway, later expectations in it depend on that switch, and a hook resets both afterwards.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import appTexts from '@/generated/texts/app.en.json';
import {
  cloudDateOf,
  dayText,
  isoDay,
  minutesOfTime,
  momentText,
  nearDayText,
  shownWeekdays,
  timeText,
  weekdayOf,
  weekdaysText,
} from './dates';
import { compareNames } from './languageTag';
import { celsiusOf, localDegrees } from './localDegrees';
import { addTexts, speak, translate } from './translate';
import { fixedText, numberText, temperatureText, withUnit } from './units';

beforeAll(() => addTexts(appTexts));
afterEach(() => {
  speak('en', {});
  vi.unstubAllEnvs();
});

test('days count from Monday, and are shown from the day with which the language begins its week', () => {
  expect([weekdayOf('2026-03-09'), weekdayOf('2026-03-15')]).toEqual([0, 6]);
  expect(shownWeekdays()[0]).toBe(0);
  speak('he', {});
  // Weekdays keep their numbers, Monday being 0, in every language. Only the order shown changes,
  // so a Hebrew week starts with 6, Sunday.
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

test('near days have names such as "today", and invalid dates and times give an empty text', () => {
  // Ten minutes past midnight on New Year's Day puts yesterday in another year. It is still named
  // "Yesterday", while the day before it is written with its year.
  const now = new Date(2026, 0, 1, 0, 10);
  expect(['2026-01-01', '2025-12-31', '2025-12-30', '2026-03-12', 'soon'].map((day) => nearDayText(day, now))).toEqual([
    'Today',
    'Yesterday',
    '30 December 2025',
    '12 March',
    '',
  ]);
  expect(isoDay('2026-01-01')).toBe('2026-01-01');
  expect(dayText(undefined, now)).toBe('');
  expect(minutesOfTime('')).toBeNaN();
});

test('a time from outside is shown on the phone’s clock, also if it names no time zone', () => {
  vi.stubEnv('TZ', 'Asia/Kolkata');
  const today = new Date(2026, 2, 12);
  // Kolkata is 5:30 ahead of UTC, so 08:30 becomes 14:00. The time without a zone gives the same
  // result because it is taken as UTC.
  expect(
    ['2026-03-12T08:30:00Z', '2026-03-12T08:30:00', 'soon', undefined].map((time) => momentText(time, today)),
  ).toEqual(['Today, 14:00', 'Today, 14:00', '', '']);
  // 23:30 UTC is already 05:00 on the 12th there.
  expect(nearDayText('2026-03-11T23:30:00', today)).toBe('Today');
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // A bare date keeps its day in any zone, whereas 00:30 UTC is still the evening of the 11th in
  // Los Angeles.
  expect(['2026-03-12', '2026-03-12T00:30:00'].map((day) => isoDay(cloudDateOf(day)))).toEqual([
    '2026-03-12',
    '2026-03-11',
  ]);
});

test('a temperature that is chosen in °F is sent in whole °C, and an unchanged one stays the same', () => {
  expect([167, 140, 95].map((degrees) => celsiusOf(degrees, '°F'))).toEqual([75, 60, 35]);
  // A whole °F is at most 0.5 off, which is less than 0.3 °C, so rounding back finds the same
  // degree: 31 °C is 87.8, shown as 88, and 88 °F is 31.1.
  for (let celsius = 30; celsius <= 85; celsius++) expect(celsiusOf(localDegrees(celsius, '°F'), '°F')).toBe(celsius);
});

test('a reading is formatted with its sign, and a missing one is never 0', () => {
  expect([withUnit(1230, 'kWh'), withUnit('45', '%'), numberText(-0.01), numberText(22.54)]).toEqual([
    '1230\u00A0kWh',
    '45%',
    '0',
    '22.5',
  ]);
  expect([temperatureText('-18'), temperatureText(22.5, '°F')]).toEqual(['-18\u00A0°C', '73\u00A0°F']);
  // JavaScript converts null and blank strings to 0, which would read as 32 °F here.
  for (const missing of [undefined, null, '', ' ', 'off', Number.NaN])
    expect(temperatureText(missing, '°F')).toBe('--');
  speak('de', {});
  expect(withUnit(45.5, '%')).toBe('45,5\u00A0%');
});

test('numbers and the order of names follow the language of the app', () => {
  speak('de', { 'TEST.DEGREES': '{{value}} Grad' });
  expect([numberText(22.54), fixedText(3, 2), translate('TEST.DEGREES', { value: 4.5 })]).toEqual([
    '22,5',
    '3,00',
    '4,5 Grad',
  ]);
  // Sorting by character codes would put "Äpfel" last and "Zone 10" before "Zone 2".
  expect(['Zone 10', 'Zucker', 'Äpfel', 'Zone 2', 'Birnen'].sort(compareNames)).toEqual([
    'Äpfel',
    'Birnen',
    'Zone 2',
    'Zone 10',
    'Zucker',
  ]);
});
