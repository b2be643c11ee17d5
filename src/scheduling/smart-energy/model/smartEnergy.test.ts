/*
 * Checks energy estimates, stored plans and solar scenarios, mostly through tables of cases with
 * their expected results. The plan tests run in a fixed time zone, because they compare local
 * hours with stored UTC moments. Several tests pass the result of one function to the next, as
 * when a plan is saved, switched off, switched on and opened as a form. Weekdays are numbers from
 * Monday as 0, so Wednesday is 2.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { formOfScenario, scenarioOfForm } from '@/screens/appliance-dashboard/dashboards/energy/model/acScenario';
import { presetAhead } from '../../delayed-start/model/presetOf';
import { addTexts } from '@/app/core/translate';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { machineOf } from '@/programs/engine/test/machineOf';
import { homeClock } from '../../model/homeClock';
import { scenarioCommand } from '../scenario/scenarioCommand';
import { energyOfStart } from './energyOfStart';
import { getExpectedEnergyConsumption } from './getExpectedEnergyConsumption';
import { isInSmartGridWindow, planText } from './startWindow';
import { formOfPlan, newPlanForm, planProblem, withWindow } from './planForm';
import { scenarioDuration } from './scenarioDuration';
import { daylightIn, scenarioDays, scenarioFor, slotsOfDay } from './scenarioSlots';
import { smartGridOptionsOf } from './setSmartGridOptionsFunction';

/**
 * All three values must say that nothing is dried. In the table below, a dryLevel of "2" or an
 * undefined dryProgFlag raises the result from 0.54 to 1.49.
 */
const noDrying = { dryTime: '0', dryLevel: '0', dryProgFlag: '0' };

// Undefined means that no estimate exists, as for 95 degrees, an ecoIndex of 4.0 or an oven. That
// differs from 0 for a cycle of no minutes and from NaN for an unknown duration. The comparison
// with toBe accepts NaN as equal to itself.
test.each([
  ['WM', { programType: 'W' }, { temp: '40' }, 70, 0.54],
  ['WM', { programType: 'W' }, { temp: '40°' }, 71, 0.68],
  ['WM', { programType: 'W' }, { temp: '95' }, 60, undefined],
  ['WM', { programType: 'W' }, { temp: '40' }, 0, 0],
  ['WD', { programType: 'WD' }, { temp: '60' }, 120, 2.07],
  ['WD', { programType: 'WD' }, { temp: '70' }, 120, 0.95],
  ['WD', { programType: 'W+D' }, { temp: '40', ...noDrying }, 60, 0.54],
  ['WD', { programType: 'W+D' }, { temp: '40', ...noDrying, dryLevel: '2' }, 60, 1.49],
  ['WD', { programType: 'W+D' }, { temp: '40', ...noDrying, dryProgFlag: undefined }, 60, 1.49],
  ['WD', { programType: 'D' }, {}, 45, 0.71],
  ['TD', {}, {}, 45, 0.35],
  ['TD', {}, {}, undefined, Number.NaN],
  ['DW', { ecoIndex: 3.5 }, {}, 60, 1.04],
  ['DW', { ecoIndex: '4.0' }, {}, 60, undefined],
  ['OV', { programType: 'W' }, { temp: '40' }, 60, undefined],
] as const)(
  '%s %o %o for %s minutes takes %s kWh',
  (applianceTypeName, ancillaryParameters, parameters, minutes, kWh) => {
    const cycle = { scheduledCommand: { parameters, ancillaryParameters }, cycleDurationForEnergy: minutes };
    expect(getExpectedEnergyConsumption({ appliance: { applianceTypeName }, ...cycle })).toBe(kWh);
  },
);

test('a wash that leaves its drying values out is not charged for drying', () => {
  const ancillaryParameters = { programType: 'W+D' };
  const kWh = (parameters: Record<string, string>) =>
    energyOfStart('WD', { parameters, ancillaryParameters }, undefined, 60).kWh;
  // Here the drying values are absent rather than "0", and the wash still costs 0.54; a dryLevel
  // alone is enough to add the drying.
  expect([kWh({ temp: '40' }), kWh({ temp: '40', dryLevel: '2' })]).toEqual([0.54, 1.49]);
});

test('a laundry centre takes as much energy as the unit that runs', () => {
  // The program's name tells which unit runs: a dryer program of 45 minutes gives 0.35, the same
  // as the dryer's row in the table above.
  expect(energyOfStart('LC', { programName: 'PROGRAMS.TD.MIXED' }, undefined, 45).kWh).toBe(0.35);
});

describe('a plan in Los Angeles', () => {
  // Times such as 2026-03-04T08:00 name no zone and are read as local. The fixed zone keeps the
  // UTC results and the change to summer time the same on every machine.
  beforeAll(() => void vi.stubEnv('TZ', 'America/Los_Angeles'));
  afterAll(() => void vi.unstubAllEnvs());

  const unit = { macAddress: 'a', applianceTypeName: 'AC' } as const;
  // The window must be spread last, because newPlanForm sets its own to all day.
  const form = (start: string, end: string) => ({
    ...newPlanForm({ programName: 'COOL', aCOptions: { tempSel: '24' } }),
    ...withWindow({ start, end }),
  });

  // The last column is the weekday on which the window opens, not the day of saving. At 01:00 on
  // Friday, the window from 22:00 opened on Thursday, so the day is 3, while the start is moved up
  // to the present moment. The case of 7 March crosses the change to summer time, where adding 24
  // hours to 10:00 would give 11:00.
  test.each([
    ['before its window', '10:00', '16:00', '2026-03-04T08:00', '2026-03-04T10:00', '2026-03-04T16:00', 2],
    ['within it', '10:00', '16:00', '2026-03-04T11:20', '2026-03-04T11:20', '2026-03-04T16:00', 2],
    [
      'after it, on the eve of summer time',
      '10:00',
      '16:00',
      '2026-03-07T17:00',
      '2026-03-08T10:00',
      '2026-03-08T16:00',
      6,
    ],
    [
      'after midnight in a window over it',
      '22:00',
      '06:00',
      '2027-01-01T01:00',
      '2027-01-01T01:00',
      '2027-01-01T06:00',
      3,
    ],
  ])('that runs once and is saved %s', (_, start, end, now, first, last, day) => {
    expect(
      smartGridOptionsOf(unit, undefined, form(start, end), 'EDF', true, new Date(now)).scheduledCommand,
    ).toMatchObject({
      frequency: 'once',
      dateISOstart: new Date(first).toISOString(),
      dateISOend: new Date(last).toISOString(),
      days: [day],
    });
  });

  test('made in Rome keeps its hours there', () => {
    // An offset of -60 is one hour east of UTC. 08:00 in Los Angeles is 17:00 in Rome, so the
    // hours there are over, and the next opening is 10:00 on the 5th, or 09:00 UTC.
    const known = { macAddress: 'a', scheduledCommand: { timezoneOffset: -60 } };
    const options = smartGridOptionsOf(unit, known, form('10:00', '16:00'), 'EDF', true, new Date('2026-03-04T08:00'));
    expect(options.scheduledCommand).toMatchObject({
      timezoneOffset: -60,
      dateISOstart: '2026-03-05T09:00:00.000Z',
      dateISOend: '2026-03-05T15:00:00.000Z',
    });
  });

  // A laundry centre has two units, so its settings carry the prefix of the one that the program
  // belongs to; a washer-dryer's stay as they are. The exact comparison also shows that no power
  // setting is added where there was none.
  test.each([
    ['WD', 'WM_WD.MIXED', 'temp'],
    ['LC', 'WM_WD.MIXED', 'WMtemp'],
    ['LC', 'LC.TD_MIXED', 'TDtemp'],
  ] as const)('of a %s for %s has its settings under the names that the appliance takes', (type, program, name) => {
    const wash = { programName: `PROGRAMS.${program}`, aCOptions: { temp: '20' } };
    const laundry = { macAddress: 'a', applianceTypeName: type };
    const { scheduledCommand } = smartGridOptionsOf(laundry, undefined, wash, 'EDF', true);
    expect(scheduledCommand?.setupStart?.parameters).toEqual({ [name]: '20' });
  });

  test('switches its appliance on, as a solar scenario does, also if the program’s power is off by default', () => {
    // The power is off in the chosen options, and both ways of saving must turn "0" into "1"
    // without touching the temperature.
    const aCOptions = { onOffStatus: '0', tempSel: '24' };
    const plan = smartGridOptionsOf(unit, undefined, { ...form('10:00', '16:00'), aCOptions }, 'EDF', true);
    const scenario = scenarioOfForm(formOfScenario(null), 'AC', aCOptions);
    const started = { onOffStatus: '1', tempSel: '24' };
    expect(plan.scheduledCommand?.setupStart?.parameters).toEqual(started);
    expect(scenario.command?.parameters).toEqual(started);
  });

  test('for today is refused once its hours are over, unless it repeats', () => {
    const evening = new Date('2026-03-04T17:00');
    // At 17:00 the window next opens tomorrow, which a one-time plan for today can't use. A daily
    // plan simply waits for it.
    expect(planProblem(form('10:00', '16:00'), evening)).toBe('SMART_ENERGY.PLAN.OVER_TODAY');
    expect(planProblem({ ...form('10:00', '16:00'), frequency: 'daily' }, evening)).toBeUndefined();
  });

  test('keeps its program while it’s off, and opens as it was saved', () => {
    // An end of 23:58 is one minute short of all day, so the form must open with manual hours.
    const weekly = { ...form('00:00', '23:58'), frequency: 'weekly', days: [0, 4] };
    // Switching off passes no changes, so the program can only come from the stored command.
    const off = smartGridOptionsOf(unit, smartGridOptionsOf(unit, undefined, weekly, 'EDF', true), {}, 'EDF', false);
    expect(off).toMatchObject({ toggleFeature: 'disable', programName: 'COOL' });
    expect(formOfPlan(smartGridOptionsOf(unit, off, {}, 'EDF', true))).toMatchObject({
      programName: 'COOL',
      temperature: 24,
      days: [0, 4],
      optionSelected: 'MANUAL',
    });
    // The options still hold a timeFrame that ends at 23:58. That the form shows all day proves
    // that startAfter and startBefore decide once timeSmartGrid is gone.
    expect(formOfPlan({ ...off, startBefore: '23:59', timeSmartGrid: undefined })).toMatchObject({
      optionSelected: 'ALL_DAY',
      timeSmartGrid: { allDay: true, timeFrame: { start: '00:00', end: '23:59' } },
    });
  });

  test('is offered today only while a slot is left', () => {
    // The last slot starts at 16:00. One minute earlier it is still ahead; at 16:00 sharp it has
    // begun, and the first day offered is the next one, here across the new year.
    expect(scenarioDays(new Date('2026-12-31T15:59'))[0]).toBe('2026-12-31');
    expect(scenarioDays(new Date('2026-12-31T16:00'))[0]).toBe('2027-01-01');

    const at = (time: string) => new Date(`2026-12-31T${time}`).getTime() / 1000;
    const winter = daylightIn({ name: '', sunrise: at('08:00'), sunset: at('16:40') }, homeClock(undefined));
    // A start needs 60 minutes before sunset. With sunset at 16:40 the limit is 15:40, so 14:00
    // stays and 16:00 drops out. At 14:00 nothing is left for today.
    expect(slotsOfDay('2026-12-31', winter).at(-1)).toMatchObject({ start: '14:00' });
    expect(scenarioDays(new Date('2026-12-31T14:00'), winter)[0]).toBe('2027-01-01');
    // A sunrise and sunset of 0 count as unknown, and the usual daylight until 21:00 leaves room
    // for all five slots.
    expect(
      slotsOfDay('2026-12-31', daylightIn({ name: '', sunrise: 0, sunset: 0 }, homeClock(undefined))),
    ).toHaveLength(5);
  });
});

test('a scenario without a table of times takes its duration from its definition', () => {
  // The durations differ by kind, so the result tells which one was read. None of these programs
  // has a table of times, so the definition has to supply the minutes.
  const program = { parameters: {}, durations: { standard: 60, 'W+D': 200 } };
  const commands = {
    startProgram: { MIX: program, BARE: { parameters: {} }, ISO: { parameters: {}, duration: 'PT1H30M' } },
  };
  const drying = { programName: 'MIX', ancillaryParameters: { programType: 'W+D' } };
  expect(scenarioDuration('WD', commands, drying)).toBe(200);
  expect(scenarioDuration('WD', commands, { programName: 'MIX' })).toBe(60);
  expect(scenarioDuration('WD', commands, { programName: 'BARE' })).toBe(0);
  expect(scenarioDuration('WD', commands, { programName: 'ISO' })).toBe(90);
  expect(scenarioDuration('WD', commands, { programName: 'GONE' })).toBeUndefined();
});

// A washer-dryer's program that is picked by name alone has its drying set to "0", unless drying
// is all it does. Parameters that come with the command are kept.
test.each([
  ['by its name doesn’t dry', 'RESISTANT_COTTON', undefined, '0'],
  ['with its drying keeps it', 'RESISTANT_COTTON', { dryLevel: '1' }, '1'],
  ['by its name dries if it does nothing else', 'DRY_COTTON', undefined, '3'],
])('a washer-dryer’s program that is picked %s', (_, name, parameters, dryLevel) => {
  const { appliance, commands } = machineOf(washerDryers.kormelPro);
  const source = { command: { programName: `PROGRAMS.WM_WD.${name}`, parameters } };
  expect(scenarioCommand(appliance, commands, source).parameters).toMatchObject({ dryLevel });
});

// The night belongs to the day on which it begins. At 05:00 on Wednesday the window is Tuesday's,
// so [1] matches and [2] doesn't. An empty list allows each day, though not noon, while a missing
// list allows none.
test.each([
  ['23:00', [2], true],
  ['05:00', [1], true],
  ['05:00', [2], false],
  ['12:00', [], false],
  ['23:00', undefined, false],
])('an energy window from 22:00 to 06:00, on Wednesday at %s with the days %j: %s', (time, days, isActive) => {
  expect(isInSmartGridWindow({ days, startAfter: '22:00', startBefore: '06:00' }, new Date(`2026-03-11T${time}`))).toBe(
    isActive,
  );
});

// Minutes west move the plan's clock back. At 12:00 here it is 07:00 there with 300 minutes, so
// 10:00 there is 15:00 here. With [1, 2] on Wednesday evening, the next listed day is Tuesday.
test.each([
  ['09:00', [], 0, 'Today from 10:00'],
  ['17:30', [], 0, 'Tomorrow from 10:00'],
  ['17:30', [1, 2], 0, 'Tuesday from 10:00'],
  ['12:00', [2], 0, 'Now until 16:00'],
  ['12:00', [2], 300, 'Today from 15:00'],
  ['17:30', [2], 300, 'Now until 21:00'],
])('a plan from 10:00 to 16:00, on Wednesday at %s with the days %j, %i minutes west, tells: %s', (...row) => {
  const [time, days, west, text] = row;
  const now = new Date(`2026-03-11T${time}`);
  addTexts({ LATER: '{{day}} from {{start}}', 'SMART_ENERGY.PLAN.FROM_NOW': 'Now until {{end}}' });
  // The offset builds on that of the machine, so the rows hold in whatever zone the tests run.
  const scheduledCommand = { days, timezoneOffset: now.getTimezoneOffset() + west };
  const plan = { startAfter: '10:00', startBefore: '16:00', scheduledCommand };
  expect(planText(plan, now, 'LATER')).toBe(text);
  // The plan's card says the same.
  expect(isInSmartGridWindow(plan, now)).toBe(text.startsWith('Now'));
  // An end only one millisecond ago is enough for the plan to have nothing more to tell.
  const over = { ...scheduledCommand, dateISOend: new Date(now.getTime() - 1).toISOString() };
  expect(planText({ ...plan, scheduledCommand: over }, now, 'LATER')).toBeUndefined();
});

// The end is exclusive: at 13:59 the scenario is ahead, at 14:00 it isn't. An inactive one never
// counts. In the last row, 18:00 here is 13:00 on the scenario's clock, so it still has an hour.
test.each([
  ['13:59', 0, true, true],
  ['14:00', 0, true, false],
  ['13:59', 0, false, false],
  ['18:00', 300, true, true],
])('at %s a scenario until 14:00, %i minutes west, active: %s, is ahead: %s', (time, west, isActive, isAhead) => {
  const now = new Date(`2026-03-11T${time}`);
  const timeSlot = { date: '2026-03-11', start: '11:00', end: '14:00' };
  const timezoneOffset = now.getTimezoneOffset() + west;
  const preset = { command: { macAddress: 'a' }, timeSlot, timezoneOffset, isActive };
  expect(presetAhead([preset], 'a', now)).toBe(isAhead ? preset : undefined);
  // A scenario for another appliance isn't found, even within its time.
  expect(presetAhead([preset], 'b', now)).toBeUndefined();
});

test('a washer’s next scenario doesn’t take over the time zone of one that has run', () => {
  // The years 2999 and 2020 put the slot clearly ahead or behind without a fixed clock. For the
  // past one, toEqual ignores members that are undefined, so only the command may be left.
  const command = { programName: 'COTTON' };
  const next = (date: string) =>
    scenarioFor(command, { timeSlot: { date, start: '10:00', end: '12:00' }, timezoneOffset: 300 });
  expect(next('2999-01-01')).toMatchObject({ command, timeSlot: { start: '10:00' }, timezoneOffset: 300 });
  expect(next('2020-01-01')).toEqual({ command });
});
