/*
 * Checks the rules for schedules and holidays, and the shape of a start command from the list, as
 * plain functions without a store or a screen. The holiday tests share one fixed moment, 13 March
 * 2026 at 9:20, which is passed in as an argument, so their results don't depend on the day they
 * run.
 */
import { expect, test } from 'vitest';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import { heldBackBy, holidayProblem, holidayStage, proposedHoliday } from './holidayRules';
import { listStartPayload } from './listStartPayload';
import { scheduledValues } from './scheduledValues';

/**
 * Months count from 0, so 2 is March. The date is built in local time and noon is the default
 * hour.
 */
const march = (day: number, hour = 12) => new Date(2026, 2, day, hour).toISOString();
const holiday = (from: number, until: number) => ({ dateISOstart: march(from), dateISOend: march(until) });
/** A Friday. */
const now = +new Date(2026, 2, 13, 9, 20);

// A holiday until the 12th at noon is over on the 13th at 9:20. One from the 20th to the 20th has
// no length: it's reported as a problem, yet its stage is still planned.
test.each([
  [holiday(14, 20), 'planned', undefined],
  [holiday(10, 20), 'running', undefined],
  [holiday(10, 12), 'none', 'AC.HOLIDAY_MODE.IS_OVER'],
  [holiday(20, 20), 'planned', 'AC.HOLIDAY_MODE.ENDS_BEFORE_START'],
])('the holiday %j is %s', (times, stage, problem) => {
  expect([holidayStage({ ...times, isActive: true }, now), holidayProblem(times, now)]).toEqual([stage, problem]);
});

test('last year’s holiday is not proposed again', () => {
  // At 9:20 the proposal starts at the next full hour, 10:00, and ends seven days later at the
  // same hour.
  expect(proposedHoliday({ ...holiday(1, 2), isActive: true }, now)).toEqual({
    dateISOstart: march(13, 10),
    dateISOend: march(20, 10),
  });
});

test('a holiday suspends all schedules during it, even older ones', () => {
  const weekly = { isActive: true, frequency: 'weekly', start: '07:00', dateISOstart: march(2, 7) };
  const schedules = [
    { ...weekly, id: 'monday', days: [0] },
    { ...weekly, id: 'before leaving on saturday', days: [5] },
    { ...weekly, id: 'off', days: [0], isActive: false },
    { ...weekly, id: 'once', frequency: 'once', dateISOstart: march(15, 7) },
    { ...weekly, id: 'afterwards', frequency: 'once', dateISOstart: march(18, 7) },
  ];
  // The holiday lasts from Saturday the 14th to Tuesday the 17th, both at noon, and days count
  // from Monday as 0. Monday the 16th and Sunday the 15th at 7:00 fall inside it, Saturday at 7:00
  // comes before it and the 18th after it.
  expect(heldBackBy(holiday(14, 17), schedules, now).map(({ id }) => id)).toEqual(['monday', 'once']);
});

test('a schedule keeps the position for all blades, or those of the single ones', () => {
  const blades = { tempSel: '24', '4SidesWindDirection2': '5' };
  expect(scheduledValues({ ...blades, all4SidesWindDirection: '3' })).toEqual({
    tempSel: '24',
    all4SidesWindDirection: '3',
  });
  // A shared position of '0' stands for no shared position here, so it's dropped and the single
  // blade stays.
  expect(scheduledValues({ ...blades, all4SidesWindDirection: '0' })).toEqual(blades);
});

test.each([
  ['RAC', undefined, true],
  ['CAC', 'duct', true],
  ['CAC', 'cassette', false],
] as const)(
  'a start from the list on %s %s has its parameters twice: %s',
  (applianceInstallationType, series, isTwice) => {
    const appliance = { macAddress: 'aa-01', applianceTypeName: 'AC' } as const;
    const command = buildCommand({
      appliance,
      commandName: 'startProgram',
      definition: { parameters: {} },
      choices: { tempSel: '22' },
    });
    const payload = listStartPayload(command, { applianceInstallationType, series });
    expect([payload.parameters.tempSel, 'tempSel' in payload]).toEqual(['22', isTwice]);
  },
);
