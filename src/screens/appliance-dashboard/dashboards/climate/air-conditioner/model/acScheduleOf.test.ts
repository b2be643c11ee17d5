/*
 * Checks the schedule line of an air conditioner at a fixed moment: which list wins, which start
 * is chosen, and when there is no line.
 */
import { expect, test, vi } from 'vitest';
import { acScheduleOf, type ScheduleLists } from './acScheduleOf';

// Texts are reduced to the last part of their key, so the expectations don't depend on any
// wording.
vi.mock('@/app/core/translate', () => ({
  spokenLanguage: () => 'en',
  translate: (key: string) => key.split('.').at(-1),
}));

/**
 * Months count from 0, so 2 is March. Weekdays count from Monday as 0, so `[0]` below means today.
 */
const MONDAY_NOON = new Date(2024, 2, 4, 12).getTime();
const at = (start: string, days?: number[], isActive = true) => ({ start, days, isActive });
const starts = (subtitle: string, wait: string) => ({
  title: 'SCHEDULED_IN_24H_TITLE',
  subtitle,
  badge: `${wait} SCHEDULED_TO_START`,
});

// From 12:00 to 13:05 is 65 minutes, hence '1h 5m'.
test.each<[string, ScheduleLists, unknown]>([
  ['the next of today', [[], [], [at('18:00'), at('07:00'), at('13:05', [0])]], starts('13:05', '1h 5m')],
  ['the group’s before its own', [[at('14:00')], [at('13:00')], [at('12:45')]], starts('14:00', '2h')],
  ['its own when the group’s is off', [[at('14:00', [], false)], [], [at('12:45')]], starts('12:45', '45m')],
  ['nothing when today’s is over', [[], [], [at('07:00')]], null],
  ['no time for another day', [[], [], [at('18:00', [4])]], { title: 'SCHEDULED', subtitle: '', badge: null }],
  ['nothing when all are off', [[], [], [at('18:00', [], false)]], null],
])('an air conditioner tells %s', (_, lists, line) => expect(acScheduleOf(lists, MONDAY_NOON)).toEqual(line));
