/*
 * Pins down the rules for what an air conditioner's dashboard shows: the unit's state, its next
 * and current schedule, the steps of the temperature, the command behind the details and the text
 * for a repetition. Tests of time pass `now` explicitly wherever the result depends on it. Several
 * expectations use `toBe` on objects, so they check which entry was returned and not just what it
 * contains.
 */
import { expect, test } from 'vitest';
import type { ShadowParameters } from '@/appliances/model/Appliance';
import {
  checkOneScheduleActive,
  getCurrentScheduled,
  getFrequencyText,
  getNextScheduled,
  nextStartOf,
} from './acSchedules';
import { shownAcState, type StateInputs } from './acState';
import { detailCommand } from './detailCommand';
import { steppedTemperature } from './temperatureSteps';

/**
 * Turns a short notation into a shadow: 'machMode=1 errors=04' becomes two parameters, each with
 * its value in `parNewVal`. Values stay strings, as `shownAcState` compares them as such.
 */
const shadowOf = (values: string): ShadowParameters =>
  Object.fromEntries(
    [...new URLSearchParams(values.replaceAll(' ', '&'))].map(([name, parNewVal]) => [
      name,
      { parNewVal, lastUpdate: '' },
    ]),
  );

/**
 * The category is 'error', so a reported error code counts unless a row says otherwise. Each row
 * overrides just what it is about.
 */
const usual = {
  isConnected: true,
  errorCategory: 'error',
  installationType: 'RAC',
  isScenarioNext: false,
  isScheduleNext: false,
  hasActiveSchedule: false,
  isSmartGridScheduled: false,
} as const;

// Many rows set two rivals at once to fix their order. Self-cleaning loses to ten-degree heating,
// for example, and a solar scenario wins even over a lost connection. The installation type
// changes the result too: the same `healthMode=1 silentSleepStatus=1` is PURIFYING for 'RAC' but
// SLEEPING for 'CAC'.
test.each<[string, Partial<StateInputs>, string]>([
  ['', {}, 'READY'],
  ['machMode=1', { isConnected: false }, 'NOT_CONNECTED'],
  ['machMode=1 errors=04', {}, 'ERROR'],
  ['machMode=0 errors=04', { errorCategory: 'warning' }, 'COOLING'],
  ['machMode=1 onOffStatus=0', {}, 'READY'],
  ['machMode=1 onOffStatus=0', { isScheduleNext: true }, 'SCHEDULED'],
  ['onOffStatus=0', { hasActiveSchedule: true }, 'READY'],
  ['onOffStatus=0', { hasActiveSchedule: true, installationType: 'CAC' }, 'SCHEDULED'],
  ['10degreeHeatingStatus=1 selfCleaningStatus=1', {}, 'TEN_DEGREE_HEATING'],
  ['selfCleaning56Status=1 healthMode=1', {}, 'MAINTENANCE'],
  ['healthMode=1 silentSleepStatus=1', {}, 'PURIFYING'],
  ['healthMode=1 silentSleepStatus=1', { installationType: 'CAC' }, 'SLEEPING'],
  ['machMode=6', {}, 'WORKING'],
  ['machMode=6', { installationType: 'CAC' }, 'FAN'],
  ['machMode=7', {}, 'READY'],
  ['silentSleepStatus=1', { isSmartGridScheduled: true }, 'SCHEDULED'],
  ['machMode=4', { isSmartGridScheduled: true }, 'HEATING'],
  ['', { isScenarioNext: true, isConnected: false }, 'SCHEDULED'],
])('a unit with "%s" and %o is %s', (values, inputs, state) => {
  expect(shownAcState({ ...usual, ...inputs, shadow: shadowOf(values) })).toBe(state);
});

/**
 * Has no time zone, so it is read as local time, like the start times of the schedules. Wednesday
 * is day 2, counted from Monday as 0.
 */
const wednesday = (time: string) => new Date(`2026-03-11T${time}`);

test('the next schedule is the one that starts first, and a minute under way still counts', () => {
  const noon = { isActive: true, days: [2], start: '12:00' };
  const thursday = { isActive: true, days: [3], start: '08:00' };
  // The disabled schedule would be the earliest, and the last entry is an equal copy of `noon`.
  // `toBe` therefore also proves that the first of two equal starts wins.
  const schedules = [{ ...noon, isActive: false, start: '11:00' }, thursday, noon, { ...noon }];
  expect(getNextScheduled(schedules, wednesday('12:00:40'))).toBe(noon);
  // A minute later, today's start is over, and Thursday at 08:00 comes before next Wednesday.
  expect(getNextScheduled(schedules, wednesday('12:01'))).toBe(thursday);
  // Without a start there is nothing to wait for, even though the schedule is enabled.
  expect(getNextScheduled([{ isActive: true, days: [2], end: '23:00' }])).toBeNull();
});

test('an end timer is no schedule that a unit waits for', () => {
  expect(checkOneScheduleActive({ scheduledPrograms: [{ isActive: true, end: '23:00', scheduleEnd: true }] })).toBe(
    false,
  );
});

test('the next start heeds the date of a single run, and a holiday', () => {
  const at = (moment: string) => new Date(`2026-03-${moment}`);
  // Day 3 is Thursday, so the possible starts are the 12th, the 19th and the 26th.
  const weekly = { isActive: true, days: [3], start: '08:00', frequency: 'weekly' };
  // Shares the weekday with `weekly`, so only the date keeps it from starting on the 12th.
  const once = { ...weekly, frequency: 'once', dateISOstart: at('26T08:00').toISOString() };
  const until = (end: string) => ({ isActive: true, dateISOstart: '2026-03-11T00:00', dateISOend: `2026-03-${end}` });
  const now = wednesday('10:00');

  expect(nextStartOf(once, now)).toEqual(at('26T08:00'));
  // An hour after its single run there is no next one, whereas a weekly schedule would go on.
  expect(nextStartOf(once, at('26T09:00'))).toBeUndefined();
  // The holiday covers the 12th but ends a minute before the start on the 19th.
  expect(nextStartOf(weekly, now, until('19T07:59'))).toEqual(at('19T08:00'));
  // The end of the holiday still belongs to it: a start at that very moment is skipped, and the
  // next is a week later.
  expect(nextStartOf(weekly, now, until('19T08:00'))).toEqual(at('26T08:00'));
  // A holiday that is switched off skips nothing.
  expect(nextStartOf(weekly, now, { ...until('19T08:00'), isActive: false })).toEqual(at('12T08:00'));
  expect(getNextScheduled([once], now, until('28T00:00'))).toBeNull();
  // The single run falls within the holiday, so the schedule is held back and doesn't count as
  // active. With an end on the 25th, as below, the run on the 26th takes place.
  expect(checkOneScheduleActive({ scheduledPrograms: [once] }, now, until('28T00:00'))).toBe(false);
  expect(checkOneScheduleActive({ scheduledPrograms: [once] }, now, until('25T00:00'))).toBe(true);
  // One schedule that still has a start after the holiday is enough.
  expect(checkOneScheduleActive({ scheduledPrograms: [once, weekly] }, now, until('28T00:00'))).toBe(true);
});

test('a schedule is current up to the first instant of its end', () => {
  // `isActive` is false because `getCurrentScheduled` accepts just such schedules; the enabled
  // copy listed first below is passed over.
  const running = { isActive: false, days: [2], start: '10:00', end: '12:00' };
  expect(getCurrentScheduled([{ ...running, isActive: true }, running], undefined, wednesday('12:00'))).toBe(running);
  expect(getCurrentScheduled([running], undefined, wednesday('12:00:01'))).toBeUndefined();
});

test('a schedule for maintenance counts only where there is no ordinary one', () => {
  // Has no start and no days, so it can't be held back by a holiday, and `isActive` alone decides.
  const scheduledProgramsMaintenance = [{ isActive: true }];
  expect(checkOneScheduleActive({ scheduledProgramsMaintenance })).toBe(true);
  // The ordinary schedule is disabled, yet its presence is enough to leave the maintenance
  // schedule out.
  expect(checkOneScheduleActive({ scheduledProgramsMaintenance, scheduledPrograms: [{ isActive: false }] })).toBe(
    false,
  );
});

// From 22.5 the result is the neighbouring whole step, not 23.5 or 21.5. At the maximum there is
// no further step, 10 is raised to the minimum of 16, and an unknown temperature can't be stepped.
test.each([
  [22.5, 'plus', 23],
  [22.5, 'minus', 22],
  [30, 'plus', undefined],
  [10, 'plus', 16],
  [undefined, 'minus', undefined],
] as const)('from %s, %s leads to %s', (now, change, next) => {
  expect(steppedTemperature(now, change, { min: 16, max: 30, step: 1 })).toBe(next);
});

test('the details are those of the energy plan, else of the group, else of the schedule, and of what runs before those two', () => {
  // The base case has neither an energy plan nor a group schedule, so the unit's own schedule
  // decides. The variants below add one rival at a time.
  const own = {
    smartGrid: undefined,
    isRunning: false,
    nextSchedule: { scheduledProgram: 'HEAT', setupStart: { favouriteName: 'Morning' } },
    nextGroupSchedule: null,
    // Returns the program's defaults. The group's `tempSel` of '20' has to replace the '24' here,
    // while `windSpeed` is kept.
    programOf: (programName: string) => ({ command: { programName, parameters: { tempSel: '24', windSpeed: '5' } } }),
    current: { command: { programName: 'FAN' } },
  };
  const inGroup = { ...own, nextGroupSchedule: { command: { programName: 'COOL', tempSel: '20' } } };
  const smartGrid = { macAddress: '', scheduledCommand: { scheduledProgram: 'DRY' } };

  expect(detailCommand(own)).toMatchObject({
    favouriteName: 'Morning',
    command: { attributes: { origin: 'favoriteProgram' } },
  });
  expect(detailCommand(inGroup)?.command).toEqual({
    programName: 'COOL',
    parameters: { tempSel: '20', windSpeed: '5' },
  });
  // While the unit is running, its current command takes precedence over the group's schedule, and
  // the same object is returned.
  expect(detailCommand({ ...inGroup, isRunning: true })).toBe(own.current);
  // The group's schedule is still present, so this shows that the energy plan outranks it.
  expect(detailCommand({ ...inGroup, smartGrid })?.command?.programName).toBe('DRY');
});

test('a repetition that was stored as its text key is told by its days', () => {
  const days = ['weekly', 'AC.FREQUENCY_LIST.WEEKLY'].map((frequency) => getFrequencyText(frequency, [0, 2]));
  expect(days[1]).toBe(days[0]);
  // A repetition that isn't recognised gets the text for every day. This check makes sure that the
  // two equal texts above aren't both that fallback.
  expect(days).not.toContain(getFrequencyText('daily', [0, 1, 2, 3, 4, 5, 6]));
});
