/*
 * Checks the rules behind the laundry dashboard, from the header's texts and buttons to the
 * running cycle, suggested drying programs, earlier commands, remote control and weather. Most
 * tests are tables of cases whose order or contrast shows which fact wins when several apply. Two
 * small builders turn short literals into header facts and reported parameters. Program
 * definitions come from the appliance catalogue, so a changed entry there can break a test here.
 * Rules that depend on the present moment get it as a number, which keeps their results
 * independent of the clock.
 */
import { describe, expect, test } from 'vitest';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { laundryCentres } from '@/appliances/catalogue/families/laundryCentres';
import { washerDryers, washingMachines } from '@/appliances/catalogue/families/washers';
import type { ShadowParameters } from '@/appliances/model/Appliance';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { phaseFamilies } from '@/appliances/model/phases/phaseFamilies';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import { openDraft } from '@/programs/engine/model/draft/openDraft';
import { commandOf } from '@/programs/engine/model/draft/ProgramDraft';
import { payloadOfStart } from '@/programs/engine/payloadOfStart';
import { machineOf } from '@/programs/engine/test/machineOf';
import { cycleActionOf } from './cycleActions';
import { getStartEndTimes } from './getStartEndTimes';
import {
  holdsOtherLoad,
  isLaundryHot,
  phaseEntryOf,
  phaseTitleOf,
  showsTimeLeft,
  subtitleOf,
  type HeaderFacts,
} from './headerRules';
import { isRcOn } from './isRcOn';
import { commandOfCycle, createCardFromShadows } from './runningCycle';
import {
  dryingProgramAfter,
  dryingProgramFor,
  favouriteLike,
  hasBeenDried,
  lastCommandsToShow,
  lastWash,
} from './shelfCommands';
import { nearestForecast, weatherOf } from './weather';
import { withoutDelay } from './withoutDelay';

const { TUMBLING, CHECKUP, CHECKUP_DW, E_STROVA } = specialProgramKeys;
const MIXED = 'PROGRAMS.WM_WD.MIXED';

/**
 * Every value becomes text, as `temp: 40` turns into a `parNewVal` of "40", so expectations on
 * reported parameters are strings too. An undefined value doesn't vanish but becomes the text
 * "undefined"; leave the name out to test a missing parameter.
 */
const shadow = (values: Record<string, string | number | undefined>): ShadowParameters =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { parNewVal: `${value}`, lastUpdate: '' }]));
/**
 * A washing machine unless the case names another type, since `given` is spread last.
 */
const facts = (given: Partial<HeaderFacts>): HeaderFacts => ({ applianceType: 'WM', ...given });

describe('the header', () => {
  test.each(['WM', 'WD', 'TD', 'DW', 'NC'] as const)('has a row for every phase that a %s reports', (applianceType) => {
    const { rows, idle, notConnected } = phaseFamilies[applianceType];
    // The idle and the unconnected phase stand beside the rows of a family, not in them, so they
    // have to be added for the check to cover them.
    const phases = [idle, notConnected, ...rows.map(({ phase }) => phase)];
    // Comparing the phases without a title with an empty list makes a failure name the phases
    // concerned.
    expect(phases.filter((phase) => !phaseEntryOf({ applianceType, phase }).title)).toEqual([]);
  });

  // The rows show what takes precedence: an update beats a full tank and a special program, and a
  // lost connection beats a finished cycle with remote control off. Only the end of the text is
  // compared, so the namespace before it is free. The `$` also keeps TITLE from matching
  // TITLE_TANKS, which is what tells one tank from two.
  test.each<[Partial<HeaderFacts>, string]>([
    [
      { isUpdating: true, phase: 'EMPTY_TANK', tanksToReplace: 2, commandId: TUMBLING },
      'UPDATING_FIRMWARE_STATUS.TITLE',
    ],
    [{ phase: 'END_MODE', machMode: '7', remoteControlDisabled: true }, 'APPLIANCE_STATUS.READY'],
    [{ phase: 'EMPTY_TANK', tanksToReplace: 1 }, 'PHASE_EMPTY_TANK.TITLE'],
    [{ phase: 'EMPTY_TANK', tanksToReplace: 2 }, 'PHASE_EMPTY_TANK.TITLE_TANKS'],
    [{ phase: 'TUMBLING_START', commandId: TUMBLING }, 'SPECIAL_PROGRAMS_TITLES.TUMBLING'],
    [{ phase: 'TUMBLING_START', hasFreshAir: true }, 'TAMBLO_VIRE'],
    [{ phase: 'PAUSE', applianceType: 'DW', commandId: CHECKUP_DW }, 'PHASE_DOOR_OPEN.TITLE'],
    [{ phase: 'WASHING', commandId: CHECKUP }, 'SPECIAL_PROGRAMS_TITLES.CHECKUP'],
    [{ phase: 'NOTCONNECTED', machMode: '7', remoteControlDisabled: true }, 'PHASE_NOTCONNECTED.TITLE'],
    [{}, 'PHASE_NOTCONNECTED.TITLE'],
  ])('with %o says %s', (given, title) => expect(phaseTitleOf(facts(given))).toMatch(new RegExp(`${title}$`)));

  // An energy plan changes the first button only while the machine is idle. Once a start is
  // scheduled or a cycle runs, the same flag must not displace starting now or pausing. The last
  // row shows that a dishwasher gets a stop where one might expect a pause.
  test.each<[Partial<HeaderFacts>, string]>([
    [{ phase: 'READY', smartGridActivated: true }, 'DISABLE_SMART_GRID_SCHEDULE'],
    [{ phase: 'SCHEDULED', machMode: '5', smartGridActivated: true }, 'SCHEDULE_START_NOW'],
    [{ phase: 'RUNNING', smartGridActivated: true }, 'PAUSE_CYCLE'],
    [{ phase: 'WASHING', applianceType: 'DW' }, 'STOP_CYCLE'],
  ])('with %o offers %s first', (given, type) => {
    expect(phaseEntryOf(facts(given)).primaryButton?.buttonType).toBe(type);
  });

  // The first column only completes the test's name. The optional fourth says that the load is
  // already recorded, which turns the answer for the same running cycle from true to false. The
  // last two rows both have a plan and differ in phase and machine mode: a finished load still
  // blocks the plan, an idle machine doesn't.
  test.each<[string, boolean, Partial<HeaderFacts>, boolean?]>([
    ['runs by hand', true, { phase: 'WASHING', machMode: '2' }],
    ['was asked about', false, { phase: 'WASHING', machMode: '2' }, true],
    ['is only planned', false, { phase: 'SCHEDULED', machMode: '1', smartGridActivated: true }],
    ['is clean and still inside', true, { phase: 'END_MODE', machMode: '7', smartGridActivated: true }],
    ['was taken out', false, { phase: 'READY', machMode: '1', smartGridActivated: true }],
  ])('of a load that %s says that the plan would wash it again: %s', (_, expected, given, isRecorded = false) => {
    expect(holdsOtherLoad(facts(given), isRecorded)).toBe(expected);
  });

  // A missing command id counts as an ordinary program, so the time left is also shown for a cycle
  // that can't be named.
  test('tells the time left of any program but tumbling and check-ups', () => {
    const shows = (commandId?: string) => showsTimeLeft(facts({ phase: 'WASHING', machMode: '2', commandId }));
    expect([MIXED, undefined, TUMBLING, CHECKUP].map(shows)).toEqual([true, true, false, false]);
  });

  test('a stop under an energy plan is always asked for, and ends the plan', () => {
    // The question is expected although the second argument is false. As `toEqual` compares the
    // whole action, a further defined property would fail as well.
    expect(cycleActionOf('STOP_CYCLE', false, true)).toEqual({
      command: 'stopProgram',
      withdrawsPlan: true,
      question: 'STOP_WASHING',
    });
  });

  // A dryer is judged by its phase, and a check-up is exempt although it reports RUNNING. For a
  // washer-dryer `prPhase` decides, because PAUSE alone doesn't tell whether washing or drying was
  // interrupted: "5" is hot, "2" isn't. A dishwasher with the same DRYING and "5" isn't concerned.
  test.each<[Partial<HeaderFacts>, boolean]>([
    [{ applianceType: 'TD', phase: 'DRYING' }, true],
    [{ applianceType: 'TD', phase: 'RUNNING' }, true],
    [{ applianceType: 'TD', phase: 'SCHEDULED' }, false],
    [{ applianceType: 'TD', phase: 'RUNNING', commandId: specialProgramKeys.CHECKUP_TD }, false],
    [{ applianceType: 'WD', phase: 'DRYING', prPhase: '5' }, true],
    [{ applianceType: 'WD', phase: 'PAUSE', prPhase: '5' }, true],
    [{ applianceType: 'WD', phase: 'PAUSE', prPhase: '2' }, false],
    [{ applianceType: 'DW', phase: 'DRYING', prPhase: '5' }, false],
  ])('with %o laundry that is left lying can catch fire: %s', (given, isHot) => {
    expect(isLaundryHot(facts(given))).toBe(isHot);
  });

  test('a paused dryer tells that its laundry is hot', () => {
    expect(subtitleOf(facts({ applianceType: 'TD', phase: 'PAUSE' }))).toBe('LAUNDRY.HOT');
  });

  test('a start is counted from when it was set, unless that moment has passed', () => {
    // At minute 61 the start planned at minute 0 with a delay of 90 is still ahead, so it's 90,
    // and the end is 90 + 60 = 150. At minute 100 that start has passed, so the delay of 30 counts
    // from minute 95 instead, which gives 125 and 185.
    const delay = { minutes: 30, since: 95 * 60_000 };
    const waiting = { delay, duration: 60, activityStarted: new Date(0).toISOString(), delayTime: '90' };
    // Relies on the start coming before the end in the returned object. A missing time would show
    // up as 0.
    const at = (minute: number) =>
      Object.values(getStartEndTimes(waiting, minute * 60_000)).map((ms = 0) => ms / 60_000);
    expect(at(61)).toEqual([90, 150]);
    expect(at(100)).toEqual([125, 185]);
  });
});

describe('the running program', () => {
  test('is found by its codes, and no drying is made up for it', () => {
    const programs = washerDryers.kormelPro.programs({});
    // The codes are read from the definition instead of being written out, so the test holds
    // whatever numbers the catalogue uses.
    const { prCode, prPosition } = programs[MIXED]!.parameters!;
    const status = shadow({ prCode: prCode?.fixedValue, prPosition: prPosition?.fixedValue, temp: 40 });
    // The status has no drying level, yet the card must state "0"; otherwise a plain wash on a
    // washer-dryer could pass for one with drying.
    expect(createCardFromShadows({ phase: 'WASHING', programs, status })).toMatchObject({
      programName: MIXED,
      parameters: { temp: '40', dryLevel: '0' },
    });
    // The status still carries valid codes in these phases, so the phase alone has to suppress the
    // card.
    for (const phase of ['READY', 'STARTING_PROGRAM'] as const)
      expect(createCardFromShadows({ phase, programs, status })).toBeUndefined();
    // It stays the same cycle while its delay runs down.
    const waiting = ['30', '29'].map((delayTime) => ({ ...status, ...shadow({ delayTime }) }));
    const [before, after] = waiting.map((each) =>
      createCardFromShadows({ phase: 'SCHEDULED', programs, status: each }),
    );
    // Both statuses differ only in their delay, 30 and 29, so a card that contained the remaining
    // minutes would fail here.
    expect(after).toEqual(before);
  });

  test("of one unit is not taken from the other's activity", () => {
    const programs = laundryCentres.lc.programs({});
    const activity = { programName: MIXED, activityStarted: '2026-01-01T10:00Z' };
    // Only the dryer's codes are reported. The washer therefore takes its name from the activity,
    // while the dryer must ignore that activity, which names a washing program, and look up its
    // own codes.
    const status = shadow({ TDprCode: 2, TDprPosition: 2 });
    const of = (unit: string) => createCardFromShadows({ activity, phase: 'DRYING', programs, status, unit });
    expect([of('WM')?.programName, of('TD')?.programName]).toEqual([MIXED, 'PROGRAMS.TD.COTTON']);
  });
});

test('refreshing that waits keeps its fabrics when it is started at once, and is no favourite for others', () => {
  const started = (dryLevel: string) => ({
    programName: E_STROVA,
    parameters: { tempLevel: '4' },
    ancillaryParameters: { dryLevel },
  });
  // The cycle is stripped of its ancillary parameters, so the level "H6" can only come from the
  // command that is passed beside it.
  const { ancillaryParameters: _, ...cycle } = { ...started('H6'), activityStarted: '2026-01-01T10:00Z' };
  const running = commandOfCycle(cycle, started('H6'));
  expect(withoutDelay({ command: running }).command.ancillaryParameters).toEqual({ dryLevel: 'H6' });
  // Both favourites have the same program and parameters and differ only in an ancillary value. A
  // comparison that skipped those would return "H1", the first one.
  const favourites = ['H1', 'H6'].map((level) => ({ favouriteName: level, command: started(level) }));
  expect(favouriteLike(running, favourites)?.favouriteName).toBe('H6');
});

// The names don't simply carry over: PETS leads to BABY_CARE, and two cottons share one program.
// CARE_14 and DRAIN_SPIN, which say nothing about a fabric, end at MIXED.
test.each([
  ['PERFECT_COTTON_59', 'COTTON'],
  ['RESISTANT_COTTON', 'COTTON'],
  ['DELICATES', 'DELICATES'],
  ['WOOL_HAND_WASH', 'WOOL'],
  ['IOT_WASH_SHIRTS', 'SHIRTS'],
  ['BEDDING', 'BEDDING'],
  ['PETS', 'BABY_CARE'],
  ['IOT_WASH_GYM_FIT', 'SPORTSWEAR'],
  ['CARE_14', 'MIXED'],
  ['DRAIN_SPIN', 'MIXED'],
])('what was washed with %s is dried with %s', (washed, dried) => {
  const [washes, drying] = [washingMachines.kormel.programs({}), dryers.kw5.programs({})];
  expect(dryingProgramAfter(`PROGRAMS.WM_WD.${washed}`, washes, drying)).toBe(`PROGRAMS.TD.${dried}`);
});

// The wash ran from ten to eleven. A dryer started at 10:30 was running before the wash ended, so
// it can't have held that load. Without a start, or without an activity of the washer, nothing
// counts as dried.
test.each([
  ['2026-03-01T11:30:00Z', true],
  ['2026-03-01T10:30:00Z', false],
  [undefined, false],
])('a wash that ended at eleven was dried by a program started at %s: %s', (activityStarted, isDried) => {
  const washer = { lastActivity: { activityStarted: '2026-03-01T10:00:00Z', activityEnded: '2026-03-01T11:00:00Z' } };
  expect(hasBeenDried(washer, { lastActivity: { activityStarted } })).toBe(isDried);
  expect(hasBeenDried({}, { lastActivity: { activityStarted } })).toBe(false);
});

// Eleven hours after its end a wash still counts, after twenty-two it doesn't, so the limit lies
// in between. A wash without a recorded end is accepted too, here two hours after its start.
test.each([
  ['2026-03-01T11:00:00Z', '2026-03-01T22:00:00Z', MIXED],
  ['2026-03-01T11:00:00Z', '2026-03-02T09:00:00Z', undefined],
  [undefined, '2026-03-01T12:00:00Z', MIXED],
])('a wash that ended at %s is the one that is dried at %s: %s', (activityEnded, now, programName) => {
  const lastActivity = { programName: MIXED, activityStarted: '2026-03-01T10:00:00Z', activityEnded };
  expect(lastWash({ lastActivity }, Date.parse(now))).toBe(programName);
});

// Wool wins whichever source names it, as drying it like cotton would ruin it. Otherwise the
// recorded program is used, as the last row shows with SYNTHETICS reported and cotton on record.
test.each([
  ['WOOL_HAND_WASH', 'RESISTANT_COTTON', 'WOOL'],
  ['WOOL_HAND_WASH', 'DRAIN_SPIN', 'WOOL'],
  // Perhaps the knob just stands there.
  ['RESISTANT_COTTON', 'WOOL_HAND_WASH', 'WOOL'],
  ['SYNTHETICS', 'RESISTANT_COTTON', 'COTTON'],
])('what a washer reports as %s and has on record as %s is dried with %s', (reported, recorded, dried) => {
  const [washes, drying] = [washingMachines.kormel.programs({}), dryers.kw5.programs({})];
  const { prCode, prPosition } = mapCommandParameters(washes[`PROGRAMS.WM_WD.${reported}`]?.parameters);
  const lastActivity = { programName: `PROGRAMS.WM_WD.${recorded}`, activityStarted: '2026-03-01T10:00:00Z' };
  const washer = { lastActivity, lastShadow: { parameters: shadow({ prCode, prPosition }) } };
  const now = Date.parse('2026-03-01T15:00:00Z');
  expect(dryingProgramFor(washer, washes, drying, now)).toBe(`PROGRAMS.TD.${dried}`);
});

test.each([
  ['a dryer that is told its minutes', dryers.plomb4k1, 'PROGRAMS.TD.MIXED'],
  ['a washer-dryer that only dries', washerDryers.plovendar, 'PROGRAMS.WM_WD.DRY_COTTON'],
])('a started favourite is known as one on %s', (_, model, programName) => {
  const machine = machineOf(model);
  const draft = openDraft(machine, { command: { programName } })!;
  // The favourite is saved from the draft, while the sent command has passed through two more
  // steps and was given 95. Whatever these add or rewrite must not keep it from being recognised.
  const favourites = [{ favouriteName: 'Mine', command: commandOf(draft).command }];
  const sent = payloadOfStart(machine, commandToSend(machine, draft), 95);
  expect(favouriteLike(sent, favourites)?.favouriteName).toBe('Mine');
});

describe('earlier programs', () => {
  test('are shown once each, without check-ups and other commands', () => {
    const run = (programName?: string, parameters = {}) => ({ command: { programName, parameters } });
    // The empty entry, the one without a program and the check-up are dropped. The last run
    // repeats the first, because its delay and `goodNight` don't make it another program.
    const history = [run(MIXED, { temp: '30' }), null, run(), run(CHECKUP), run(MIXED, { temp: '40' })];
    const shown = lastCommandsToShow([...history, run(MIXED, { temp: '30', delayTime: '90', goodNight: '1' })], '');
    expect(shown.map(({ parameters }) => parameters)).toEqual([{ temp: '30' }, { temp: '40' }]);
  });

  test('start at once when they are repeated', () => {
    // The unit's prefix goes as well, so `WMdelayTime` of "90" comes back as `delayTime` of "0",
    // and the tariff schedule is removed instead of being reset.
    const command = { parameters: { WMdelayTime: '90' }, ancillaryParameters: { schedulingType: 'smartTariff' } };
    const { parameters, ancillaryParameters } = withoutDelay({ command }).command;
    expect([parameters, ancillaryParameters]).toEqual([{ delayTime: '0' }, {}]);
  });
});

// A missing value counts as off, and END_MODE is off even with a valid 1. In a laundry centre the
// unit's own value decides, so the washer's 1 doesn't help the dryer with its 0.
test.each([
  ['WM', undefined, { remoteCtrValid: 2 }, 'READY', true],
  ['WM', undefined, {}, 'READY', false],
  ['TD', undefined, { remoteCtrValid: 1 }, 'END_MODE', false],
  ['LC', 'TD', { WMremoteCtrValid: 1, TDremoteCtrValid: 0 }, 'READY', false],
] as const)('remote control of a %s (%s) with %o in %s is %s', (applianceTypeName, unitName, values, phase, isOn) => {
  const appliance = { macAddress: '1', applianceTypeName, unitName, lastShadow: { parameters: shadow(values) } };
  expect(isRcOn({ ...appliance, connectionStatus: { category: 'CONNECTED' } }, phase)).toBe(isOn);
});

describe('the weather', () => {
  // Clouds are checked before wind: at 85 per cent even a wind of 30 stays CLOUDY. The
  // neighbouring pairs mark the limits, 85 and 86 for rain, 13.8 and 13.9 for wind.
  test.each([
    [86, 0, 'RAINY'],
    [85, 30, 'CLOUDY'],
    [25, 13.9, 'WINDY'],
    [25, 13.8, 'SUNNY'],
  ])('with %i per cent of clouds and a wind of %d is %s', (all, speed, weather) => {
    expect(weatherOf({ clouds: { all }, wind: { speed } })).toBe(weather);
  });

  test('at a moment is that of the entry before it', () => {
    const list = [100, 200, 300].map((dt) => ({ dt, main: { temp: 290 }, weather: [] }));
    // Entries count in seconds, the moment in milliseconds. An entry at the very moment isn't
    // before it, so 200 gives 100 and 201 gives 200. Before the first entry, the first is used.
    const found = [50, 200, 201, 999].map((seconds) => nearestForecast({ list }, seconds * 1000)?.dt);
    expect(found).toEqual([100, 100, 200, 300]);
  });
});
