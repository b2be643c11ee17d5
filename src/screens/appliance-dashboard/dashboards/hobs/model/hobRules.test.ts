/*
 * Checks the rules by which the hob dashboard reads reported values: which drawing a model gets,
 * which phase a zone is in, what is cooking and for how long. Values are written as short
 * `name=value` texts, which `shadow` turns into reported parameters and `sent` into a start
 * command. `running` brings both together and looks up the cookings, as most later cases need
 * them. The models come from the catalogue, so a change there can fail a test here.
 */
import { describe, expect, test } from 'vitest';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { readValues } from '@/appliances/catalogue/readValues';
import { calculatePaddingHorizontal } from './calculatePaddingHorizontal';
import { coilObstacle, coilQuestion } from './coilObstacle';
import { coilStatesOf, getCoilDecrementalProgressValue, shownProgress } from './coilStates';
import { durationText, type DurationSources } from './cookingDetail';
import { hobOf } from './Hob';
import { lastCards, startedPrograms } from './hobCards';
import { hobLayouts, pressAreaOf, type HobLayout } from './hobLayouts';
import { isYouLongModel } from './hobModelChecks';
import type { HobProgram } from './HobProgram';
import { getIhProgramFamily } from './IhProgramFamily';
import { getRunningCommands, hasBegun, isSecondCooking } from './runningCommands';
import { getZoneConfigurationKeyValues } from './zoneConfiguration';
import { phaseOfZone, zoneStatus } from './zoneStatus';

type Name = keyof typeof hobs;

/**
 * All values get the same `lastUpdate`. A test that depends on which value was reported first has
 * to set its own times.
 */
const shadow = (values: string) =>
  Object.fromEntries(
    Object.entries(readValues(values)).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
const attributes = (values: Record<string, string>) =>
  Object.entries(values).map(([parName, parValue]) => ({ parName, parValue }));
const hobNamed = (name: Name) => hobOf('02-00', hobs[name].record.series, commandsOf(hobs[name]));
const sent = (values: string, ancillaryParameters = {}): HobProgram => ({
  programName: 'A',
  parameters: readValues(values),
  ancillaryParameters,
});

/**
 * Without `started`, it's as if the cooking had been started at the hob. The second recipe has no
 * `prCode`, so there is an entry that can't be matched by code.
 */
function running(name: Name, values: string, started: HobProgram[] = []) {
  const hob = { series: hobs[name].record.series, lastShadow: { parameters: shadow(values) } };
  return getRunningCommands(
    hob,
    commandsOf(hobs[name]),
    '02-00',
    [
      { idRef: '12#IH', title: 'Risotto', prCode: '212' },
      { idRef: '1#IH', title: 'No code' },
    ],
    {},
    started,
  );
}

describe('the model', () => {
  test('is told by its attributes', () => {
    expect(['2', '1', '0', ''].map((zoneCombination) => isYouLongModel(attributes({ zoneCombination })))).toEqual([
      true,
      false,
      false,
      false,
    ]);
    // `[steam|special]` gives its second name, so the first isn't simply taken. Upper case isn't
    // accepted, and a value that isn't text gives undefined instead of an error.
    expect(['[standard|recipe]', '[steam|special]', '[Standard]', 3].map(getIhProgramFamily)).toEqual([
      'standard',
      'special',
      undefined,
      undefined,
    ]);
  });

  test('has its zone record before its plain map, and does without one that is damaged', () => {
    const read = (zoneConfiguration: string, key: 'sensor' | 'probe' | 'skeuMap') =>
      getZoneConfigurationKeyValues(attributes({ skeuoMap: 'Z1|Z2', zoneConfiguration }), key);
    // The second entry lacks `sensor`, which reads as '0'. No entry has `probe`, and that gives
    // null rather than a list of zeros. The order 2, 1 can only come from this record, as the
    // plain map says 1, 2.
    const record = '{"a":{"sensor":1,"skeuMap":"Z2"},"b":{"skeuMap":"Z1"}}';
    expect([read(record, 'sensor'), read(record, 'probe'), read(record, 'skeuMap')]).toEqual([
      ['1', '0'],
      null,
      ['2', '1'],
    ]);
    expect(read('{oops', 'skeuMap')).toEqual(['1', '2']);
  });

  test('has one of the layouts, each of which some model has', () => {
    // `Bg4CoilRCOff` has the same spots as `Bg4Coil`, which comes first, so `layoutOf` doesn't
    // return it and no model could be found for it.
    const { Bg4CoilRCOff: _, ...layouts } = hobLayouts;
    const used = Object.values(hobs).map((model) => hobOf('', model.record.series, commandsOf(model)).layout);
    // `includes` compares identity, so a layout counts as used only if `hobOf` passes on the very
    // object from `hobLayouts`.
    expect(Object.entries(layouts).filter(([, layout]) => !used.includes(layout))).toEqual([]);
    expect([375, 402.5, 430].map(calculatePaddingHorizontal)).toEqual([6, 8.5, 11]);
  });

  test('tells the type of a zone by where it is drawn', () => {
    expect(hobNamed('maxiCoil')).toMatchObject({ zones: [3, 1, 2], types: ['coil', 'maxicoil', 'coil'] });
  });

  // On a phone a press area is square whatever its corners look like, and the later one lies on top.
  test.each<[string, HobLayout]>(Object.entries(hobLayouts))(
    '%s gives no press on a ring to another coil',
    (_, { spots }) => {
      const covered = spots.filter(([, , x, y, radius], index) =>
        spots.slice(index + 1).some(([, , otherX, otherY, otherRadius]) => {
          // How far the ring's centre is from the press square along one axis, or 0 if it's level
          // with the square. Both axes together give the shortest distance to the square, which
          // must not be less than the ring's radius. In `Bg4Coil` the left coils are 92 apart and
          // the back one's square reaches 45, which leaves 47 for the front ring's radius of 44.
          const gap = (distance: number) => Math.max(0, Math.abs(distance) - pressAreaOf(otherRadius) / 2);
          return Math.hypot(gap(x - otherX), gap(y - otherY)) < radius;
        }),
      );
      expect(covered).toEqual([]);
    },
  );
});

describe('a zone', () => {
  // A missing pan pauses a zone that has power, but with power 0 and a hot zone the cooking has
  // ended. The error code 00 is no error. The last row reports zone 2 only, so nothing is known of
  // zone 1.
  test.each([
    ['powerZ1=0', 'READY'],
    ['powerZ1=4 remainingTimeHHZ1=2 remainingTimeMMZ1=0 errorZ1=00', 'HEATING'],
    ['powerZ1=4 panStatusZ1=0', 'PAUSE'],
    ['powerZ1=0 panStatusZ1=0 hotStatusZ1=1', 'END'],
    ['powerZ1=4 errorZ1=E3', 'ERROR'],
    ['powerZ2=4', 'UNKNOWN_STATUS'],
  ])('with %s is in %s', (values, phase) => expect(phaseOfZone(zoneStatus(shadow(values), 1))).toBe(phase));

  const off = 'powerZ1=0 remainingTimeHHZ1=0 remainingTimeMMZ1=0';
  // Zero power and zero time end a program only if both were reported after its code and nothing
  // else shows that it goes on: minutes left, power or a sensor algorithm.
  test.each([
    ['ended, and is hot', `${off} hotStatusZ1=1`, 'END', 'after'],
    ['ended, and is cold', off, 'READY', 'after'],
    ['was just started', `${off} hotStatusZ1=1`, 'PROCESSING', 'before'],
    ['waits for its pan', 'powerZ1=0 remainingTimeHHZ1=0 remainingTimeMMZ1=5 panStatusZ1=0', 'PAUSE', 'after'],
    ['ends by its probe', `${off} powerZ1=4`, 'HEATING', 'after'],
    ['is held at a temperature', `${off} sensorAlgoIdZ1=2`, 'PROCESSING', 'after'],
    ['tells no time', 'powerZ1=0 hotStatusZ1=1', 'PROCESSING', 'after'],
  ])('that has a program’s code and %s: "%s" is in %s if reported %s the code', (_, values, phase, when) => {
    // The code is reported at 12:05, so these values come at 12:09 or at 12:00. Zeros from before
    // the code belong to what the zone did earlier and must not end the new program.
    const reported = Object.entries(shadow(values)).map(([name, value]) => [
      name,
      { ...value, lastUpdate: `2026-01-15T12:0${when === 'after' ? 9 : 0}:00Z` },
    ]);
    const prCodeZ1 = { parNewVal: '214', lastUpdate: '2026-01-15T12:05:00Z' };
    const status = zoneStatus({ ...Object.fromEntries(reported), prCodeZ1 }, 1);
    // Phase and obstacle are checked together because an ended zone still reports its code, and
    // yet has to accept a new start.
    expect([phaseOfZone(status), coilObstacle(hobNamed('kivra6'), status, {})]).toEqual([
      phase,
      phase === 'END' || phase === 'READY' ? undefined : 'IH.OBSTACLES.BUSY',
    ]);
  });

  // Heat alone doesn't refuse a start: zone 2 is hot, but it's free and has a probe. Zones 3 and 4
  // are idle and refuse because of what they lack.
  test.each([
    [1, 'powerZ1=3', {}, 'BUSY'],
    [2, 'hotStatusZ2=1', { hasProbeSelected: true }, undefined],
    [3, '', { hasProbeSelected: true }, 'NO_PROBE'],
    [4, '', { isSensorCoilOptionSelected: true }, 'NO_SENSOR'],
  ])('%i with "%s" and %o refuses a start as %s', (zone, values, needs, reason) => {
    expect(coilObstacle(hobNamed('skarn317'), zoneStatus(shadow(values), zone), needs)).toBe(
      reason && `IH.OBSTACLES.${reason}`,
    );
  });

  test('is only asked for while one is free', () => {
    const questionAt = (values: string) =>
      coilQuestion(hobNamed('kivra6'), coilStatesOf([1, 2], shadow(values), []), {});
    expect(questionAt('prCodeZ1=1 powerZ1=5')).toBe('IH.COMMON.COIL_DESC');
    expect(questionAt('prCodeZ1=1 powerZ1=5 prCodeZ2=1 powerZ2=5')).toBe('IH.OBSTACLES.NONE_FREE');
  });

  test('shows what is left of its phase, by the times that were sent', () => {
    const values = 'prCodeZ2=212 powerZ2=7 prPhaseZ2=1 remainingTimeHHZ2=2 remainingTimeMMZ2=0';
    const cookings = running('kivra6', values, [
      sent('prCode=212 zone=2 prPhase1_Time=60 prPhase2_Time=90', { portion: '6' }),
    ]);
    // `shownProgress` takes the position in this list, not the coil's number: 0 is coil 2, and 1
    // is coil 1, on which nothing cooks.
    const states = coilStatesOf([2, 1], shadow(values), cookings);
    expect([shownProgress(states, 0, {}), shownProgress(states, 1, {})]).toEqual([0.5, undefined]);
    const forFour = { '12#IH': { prPhase1_Time: '50', prPhase2_Time: '80' } };
    const atTheHob = coilStatesOf([2], shadow(values), running('kivra6', values));
    // Of the 120 minutes left, 90 belong to phase 2 of the start that was sent, so 30 of 60 remain
    // in phase 1: 0.5. Started at the hob, only the recipe's times are known: 120 less 80 is 40 of
    // 50, or 0.8.
    expect([shownProgress(states, 0, forFour), shownProgress(atTheHob, 0, forFour)]).toEqual([0.5, 0.8]);
    expect(getCoilDecrementalProgressValue(undefined, {}, states, 1, 30, false)).toBe(0.3);
    expect([0, 10, 15].map((left) => getCoilDecrementalProgressValue(undefined, {}, states, 0, left, true))).toEqual([
      1, 0, -2,
    ]);
  });
});

describe('what cooks', () => {
  test('is found by its code, with the values of its own start and not those of another zone', () => {
    // The zones are bits here: 01 is coil 1 and 04 is coil 3. Both starts have the same code, so
    // only the mask shows that coil 3 has the 50 minutes.
    const started = [sent('prCode=1 zoneMap=01 prPhase1_Time=5'), sent('prCode=1 zoneMap=04 prPhase1_Time=50')];
    expect(running('zoneMap', 'powerZ2=3 prCodeZ3=1 prCodeZ5=212', started)).toMatchObject([
      { coil: 2, recipe: undefined, command: { parameters: { zone: '2', prPhase1_Power: '3' } } },
      { coil: 3, command: { programName: 'PROGRAMS.IH.IOT_STANDARD_MANUAL', parameters: { prPhase1_Time: '50' } } },
      { coil: 5, recipe: { idRef: '12#IH' }, command: { ancillaryParameters: { programFamily: '[recipe]' } } },
    ]);
  });

  // The first row has all that it takes. In the others nothing runs, no command was sent, or the
  // model is one whose start names its zone.
  test.each<[Name, string, HobProgram | undefined, boolean]>([
    ['nimbrel', 'prCodeZ2=1', sent('prCode=1'), true],
    ['nimbrel', 'prCodeZ2=0', sent('prCode=1'), false],
    ['nimbrel', 'prCodeZ2=1', undefined, false],
    ['kivra6', 'prCodeZ2=1', sent('prCode=1 zone=2'), false],
  ])('on %s with %s stands in the way of a second cooking (%#)', (name, values, last, expected) => {
    expect(isSecondCooking(hobs[name].record.series, running(name, values), last)).toBe(expected);
  });

  // Without a coil, the code may appear on whichever zone the hob chose. With one, the same code
  // on another zone is no answer, and neither is power without a code.
  test.each([
    ['prCodeZ2=3', 2, true],
    ['prCodeZ2=3', undefined, true],
    ['prCodeZ1=3', 2, false],
    ['prCodeZ2=0 powerZ2=5', 2, false],
  ])('as %s answers a start on coil %s: %s', (values, coil, expected) => {
    expect(hasBegun(running('kivra6', values), sent('prCode=3'), coil)).toBe(expected);
  });

  test('is among the last once; a power limit, a damaged entry and a deleted recipe are not', () => {
    const history = [
      sent('prCode=1 prPhase1_Time=5'),
      sent('prCode=0'),
      null,
      sent('prCode=102', { uCreateId: 'gone' }),
    ];
    // Every start from `sent` has the same program name, so the two with code 1 share a key and
    // the first, with 9 minutes, stays.
    const started = startedPrograms(
      sent('prCode=1 prPhase1_Time=9'),
      history.map((command) => ({ command })),
    );
    expect(lastCards(started, [], [], []).map(({ command }) => command.parameters.prPhase1_Time)).toEqual(['9']);
  });

  test('may have been started anew by another phone since', () => {
    // The time is on the command itself here, but on the entry around it for the other phone's
    // start. Both have to be compared, or the last command sent from here would stay in front.
    const own = { ...sent('prCode=1 prPhase1_Time=9'), timestamp: '2026-01-15T12:00:00Z' };
    const others = { command: sent('prCode=1 prPhase1_Time=5'), timestampAccepted: '2026-01-15T12:09:00Z' };
    expect(startedPrograms(own, [others])).toEqual([others.command, own]);
  });

  const recipeDetail = { idRef: '1#IH', title: '', cookingTimex4: 90, cookingTimex2: 120 };
  const zone = { prCode: '1', minutesLeft: 120 };
  // For 8 people the recipe has no time, and the result is undefined: neither the time for 4 nor
  // the guided 35 minutes steps in. A command's own time needs both hours and minutes, where the
  // text '0' counts as given; with minutes alone, the zone's 120 are shown. Code '0' with minutes
  // left is a timer set at the hob.
  test.each<[DurationSources, string | undefined]>([
    [{ ownPhases: [{ phase: 1, duration: 10 }, { phase: 2 }], recipeDetail }, '10m'],
    [{ recipeDetail, durationGuidedCooking: 35 }, '1h 30m'],
    [{ recipeDetail, nPeople: 2 }, '2h'],
    [{ recipeDetail, nPeople: 8, durationGuidedCooking: 35 }, undefined],
    [{ durationGuidedCooking: 35, zone }, '35m'],
    [{ command: { ancillaryParameters: { minutes: '5' } } }, undefined],
    [{ command: sent('', { hours: '0', minutes: '5', seconds: '30' }), zone }, '5m 30s'],
    [{ command: sent('', { minutes: '5' }), zone }, '2h'],
    [{ zone: { ...zone, prCode: '0' } }, '2h'],
    [{ zone: { prCode: '0', minutesLeft: 0 } }, undefined],
  ])('takes its duration from the first source that applies (%#)', (sources, text) => {
    expect(durationText(sources)).toBe(text);
  });
});
