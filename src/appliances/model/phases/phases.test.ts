/*
 * Checks the phases, their descriptions, the time left, remote control and the running modes
 * against short texts that stand for an appliance's report. `shadow` turns such a text into
 * parameters, `appliance` wraps them in a device, and `statusOf` asks for the phase. The time
 * after an `@` matters as much as the value, because several rules depend on which value is newer.
 * Most cases pass the current time as an argument; one test replaces the clock.
 */
import { describe, expect, test, vi } from 'vitest';
import type { Appliance, ShadowParameters } from '../Appliance';
import { getAllErrorCodes, hasFault } from '../applianceErrors';
import { errorCodesInSight, typeInSight, unitInSight } from '../laundryUnits';
import { applianceTypeRunningMachMode } from './applianceTypeRunningMachMode';
import { getAppliancePhase } from './getAppliancePhase';
import { getApplianceStatus, tellsPhase, type TypeData } from './getApplianceStatus';
import { delayCountdown, endOf, getMinutesLeft, minutesLeftNow, programCountdown } from './minutesLeft';
import type { Phase } from './Phase';
import { phaseDataMapWaterHeater } from './phaseData';
import { programPhases } from './programPhases';
import { isRemoteControlOn, remoteCtrlOn } from './remoteControl';
import { specialProgramKeys } from './specialPrograms';

/**
 * The moment of each value that has no `@` of its own. The others fall on the same day in UTC, so
 * their clock times can be compared directly.
 */
const AT = '2025-06-01T10:00:00.000Z';

/** "machMode=2 prPhase=3@10:05": the second value was reported five minutes later. */
const shadow = (text: string): ShadowParameters =>
  Object.fromEntries(
    text.split(' ').flatMap((part) => {
      // "prPhase=3@10:05" gives the name, "3" and "10:05". The defaults cover a part that lacks a
      // value.
      const [name = '', value = '', time] = part.split(/[=@]/);
      // A time of "?" makes a date that can't be parsed, which is how a case gets a value without
      // a known moment.
      const lastUpdate = time ? `2025-06-01T${time}:00.000Z` : AT;
      // Splitting an empty text gives one empty part; dropping it makes `shadow('')` an empty
      // object.
      return name ? [[name, { parNewVal: value, lastUpdate }]] : [];
    }),
  );

/**
 * The cast allows a device with just the fields that these tests need. `more` comes last, so it
 * can replace any of them.
 */
const appliance = (applianceTypeName: string, values = '', more: Partial<Appliance> = {}) =>
  ({ macAddress: 'm', applianceTypeName, lastShadow: { parameters: shadow(values) }, ...more }) as Appliance;

/**
 * The values go in as the second argument; the device itself has an empty shadow here.
 */
const statusOf = (type: string, values: string, more: Partial<TypeData> = {}, previous?: Phase) =>
  getApplianceStatus(previous, shadow(values), { ...appliance(type), ...more });

test.each([
  ['WM', 'washing'],
  ['DW', 'washing'],
  ['TD', 'drying'],
  ['OV', 'cooking'],
] as const)('%s: whatever runs can be stopped', (type, kind) => {
  // Takes each phase that a program of this kind can be in, so a phase added to `programPhases` is
  // checked too.
  const buttons = Object.values(programPhases[kind]).map((phase) => {
    const { primaryButton, secondaryButton } = getAppliancePhase(phase, undefined, type);
    // A missing button becomes an empty string: an oven that is preheating gives "STOP_COOK,".
    return [primaryButton, secondaryButton].map((button) => button?.buttonType).join();
  });
  // Comparing the leftovers with an empty list makes a failure show the buttons of the phases that
  // can't be stopped.
  expect(buttons.filter((types) => !/STOP_(CYCLE|COOK)/.test(types))).toEqual([]);
});

describe('the phase', () => {
  // Neighbouring cases often differ in one value, to show which row wins. The hob with prCodeZ1=0
  // and powerZ4=7 heats because "0" doesn't count as set, while the power of zone 4 does. The same
  // kind of error leaves a spinning washing machine at SPIN but turns a cleaning robot to ERROR,
  // since only the robot's family has `isFaultFirst`.
  test.each([
    ['WM', 'machMode=1 prPhase=0', 'READY'],
    ['WM', 'machMode=2 prPhase=0', 'RUNNING'],
    ['WM', 'machMode=2 prPhase=4', 'SPIN'],
    ['WD', 'machMode=2 prPhase=5', 'DRYING'],
    ['WM', 'machMode=3 prPhase=4', 'PAUSE'],
    ['WM', 'machMode=3 nightWashStatus=1', 'GNPAUSE'],
    ['WM', 'machMode=3 prPhase=3 nightWashStatus=1', 'GNPAUSE'],
    ['WM', 'machMode=3 prPhase=2 nightWashStatus=1', 'PAUSE'],
    ['WM', 'machMode=5', 'SCHEDULED'],
    ['WM', 'machMode=7', 'END_MODE'],
    ['WM', 'machMode=6', 'ERROR'],
    ['DW', 'machMode=2 prPhase=2', 'WASHING'],
    ['TD', 'machMode=2 prPhase=3', 'COOLDOWN'],
    ['TD', 'machMode=6 waterTankStatus=1', 'ERROR_FULL_TANK'],
    ['OV', 'machMode=2 prPhase=1', 'PREHEATING'],
    ['OV', 'machMode=7', 'END'],
    ['MW', 'machMode=3', 'PAUSE'],
    ['TO', 'machMode=2', 'PROCESSING'],
    ['KT', 'machMode=2', 'HEATING'],
    ['BL', 'machMode=2', 'BLENDING'],
    ['IH', 'prCodeZ1=0 powerZ4=7', 'HEATING'],
    ['IH', 'prCodeZ1=0 powerZ4=0', 'READY'],
    ['HO', 'onOffStatus=1 windSpeed=3', 'RUNNING'],
    ['HO', 'onOffStatus=0 windSpeed=3', 'READY'],
    ['RVC', 'machMode=1', 'CLEANING'],
    ['RVC', 'machMode=1 returnToBase=1', 'BACK_TO_DOCK'],
    ['RVC', 'machMode=5 returnToBase=1', 'CHARGING'],
    ['AC', 'onOffStatus=0 machMode=1', 'READY'],
    ['AC', 'onOffStatus=1 machMode=4 silentSleepStatus=1', 'NIGHT_MODE'],
    ['AC', 'onOffStatus=1 machMode=4', 'HEATING'],
    ['WH', 'onOffStatus=1 heatingStatus=2', 'HEATING'],
    ['WH', 'onOffStatus=0 heatingStatus=2', 'OFF'],
    ['HW', 'onOffStatus=1 sterilizationCurrentStatus=1', 'STERILIZING'],
    ['REF', 'tempSelZ1=4 errors=00', 'READY'],
    // An error counts unless the appliance goes on working with it.
    ['REF', 'tempSelZ1=4 errors=08', 'ERROR'],
    ['WM', 'machMode=2 prPhase=4 errors=08', 'SPIN'],
    ['RVC', 'machMode=1 errors=04', 'ERROR'],
    ['AC', 'onOffStatus=1 machMode=1 errors=04', 'ERROR'],
    ['IH', 'powerZ4=7 errorZ2=04', 'ERROR'],
    // A type that this version of the app doesn't know.
    ['XK', 'machMode=2', 'READY'],
  ])('of a %s with %s is %s', (type, values, phase) => {
    expect(statusOf(type, values)).toBe(phase);
  });

  // The rows alone would give SCHEDULED for the first case, as a program's phase needs mode 2
  // there. In the dryer's two cases the newer value decides: a program reported five minutes after
  // mode 1 is DRYING, one reported five minutes before it is not.
  test.each([
    ['OV', 'machMode=5 prPhase=2', 'COOKING'],
    ['OV', 'machMode=5 prPhase=0', 'SCHEDULED'],
    ['TD', 'machMode=1 prPhase=2@10:05', 'DRYING'],
    ['TD', 'machMode=1@10:05 prPhase=2', 'READY'],
  ])('of a %s whose mode lags behind its program, %s, is %s', (type, values, phase) => {
    expect(statusOf(type, values)).toBe(phase);
  });

  // A hob may keep a program's code after its end. What may only be paused still counts as at work.
  const ended = 'powerZ1=0@10:05 remainingTimeHHZ1=0@10:05 remainingTimeMMZ1=0@10:05';
  // The times are an hour older than the program's code, so they say nothing about it; only the
  // power is newer. `isZoneOver` then depends on whether the zone is on.
  const untimed = 'powerZ1=0@10:05 remainingTimeHHZ1=0@09:00 remainingTimeMMZ1=0@09:00';
  // The program's code is from 10:00. Times of zero from 10:05 are newer, so the program has run
  // out. When all come in one report they are equally old, and the zone counts as over unless it's
  // on. Values from 09:00 precede the code, so it has just been started. A value that was never
  // reported isn't zero, which is why a missing time or power keeps the zone at work.
  test.each([
    ['ended', ended, 'READY'],
    ['ended while another one heats', `${ended} powerZ2=4`, 'HEATING'],
    ['ended in one report', 'powerZ1=0 remainingTimeHHZ1=0 remainingTimeMMZ1=0', 'READY'],
    ['minutes left', 'powerZ1=0@10:05 remainingTimeHHZ1=0@10:05 remainingTimeMMZ1=5@10:05', 'HEATING'],
    ['a sensor that pauses it', `${ended} sensorAlgoIdZ1=2`, 'HEATING'],
    ['no reported time', 'powerZ1=0@10:05', 'HEATING'],
    ['no reported power', 'remainingTimeHHZ1=0@10:05 remainingTimeMMZ1=0@10:05', 'HEATING'],
    ['ended, and doesn’t tell when', ended.replaceAll('10:05', '?'), 'READY'],
    ['a program without a time that was stopped', untimed, 'READY'],
    ['such a program, and is still on', `${untimed} onOffStatusZ1=1`, 'HEATING'],
    ['such a program, and is on, told at once', `${untimed.replace(/@\S+/g, '')} onOffStatusZ1=1`, 'HEATING'],
    ['just begun', `${untimed.replaceAll('10:05', '09:00')} onOffStatusZ1=0@09:00`, 'HEATING'],
  ])('of a hob whose zone has %s (%s) is %s', (_, values, phase) => {
    // The code matches the hob's first row as long as it's read, so READY proves that it was left
    // out.
    expect(statusOf('IH', `prCodeZ1=214 ${values}`)).toBe(phase);
  });

  // None of the hob's rows names this parameter, but `isZoneOver` reads it. If it weren't
  // recognised, a hob could stay at HEATING after the end.
  test('of a hob may end with a message about a zone’s time alone', () =>
    expect(tellsPhase('remainingTimeMMZ3', appliance('IH'))).toBe(true));

  // Both units report under their own prefix, and one phase must stand for the two. A unit at work
  // beats one that is ready or has ended, and the washer wins if both run. An error beats a
  // running program, a pause beats a delayed start, and that beats an end, which in turn beats
  // READY.
  test.each([
    ['WMmachMode=1 TDmachMode=2 TDprPhase=2', 'DRYING', 'TD'],
    ['WMmachMode=7 TDmachMode=2 TDprPhase=2', 'DRYING', 'TD'],
    ['WMmachMode=2 WMprPhase=2 TDmachMode=2 TDprPhase=2', 'WASHING', 'WM'],
    ['WMmachMode=2 WMprPhase=2 TDmachMode=6 TDwaterTankStatus=1', 'ERROR_FULL_TANK', 'TD'],
    ['WMmachMode=5 TDmachMode=3', 'PAUSE', 'TD'],
    ['WMmachMode=7 TDmachMode=5', 'SCHEDULED', 'TD'],
    ['WMmachMode=7 TDmachMode=1', 'END_MODE', 'WM'],
    ['errors=00 WMmachMode=1 WMerrors=00 TDmachMode=1 TDerrors=04', 'ERROR', 'TD'],
  ])('of a laundry centre with %s is %s, that of its unit %s', (values, phase, unit) => {
    // Phase and unit are asked for separately, so this also checks that they agree on the same
    // unit.
    expect([statusOf('LC', values), unitInSight(appliance('LC', values))]).toEqual([phase, unit]);
  });

  // The dryer runs and would win otherwise; with a `unitName` it no longer counts.
  test('of a laundry centre is that of the unit which is looked at', () => {
    expect(statusOf('LC', 'WMmachMode=1 TDmachMode=2', { unitName: 'WM' })).toBe('READY');
  });

  // A running washer keeps its phase despite a fault, so the phase can't tell of it; the lists of
  // errors have to.
  test('of a running laundry centre hides none of its faults, each of which belongs to one unit', () => {
    const running = appliance('LC', 'errors=00 WMmachMode=2 WMprPhase=2 WMerrors=08 TDerrors=04');
    expect([hasFault(running), getAllErrorCodes(running)]).toEqual([true, ['08', '04']]);
    const told = (unitName: 'WM' | 'TD') => {
      const unit = { ...running, unitName };
      return [typeInSight(unit), errorCodesInSight(unit)];
    };
    // The washer goes by the type of the whole centre, whose family is `washing`, while the dryer
    // needs its own type to get a dryer's rules.
    expect([told('WM'), told('TD')]).toEqual([
      ['LC', ['08']],
      ['TD', ['04']],
    ]);
  });

  // Mode 2 would otherwise mean running in the first two cases, so the connection has to come
  // before the rows.
  test('of a disconnected appliance is that, in the words of its family', () => {
    const connectionStatus = { category: 'DISCONNECTED' } as const;
    const told = (type: string) => statusOf(type, 'machMode=2', { connectionStatus });
    expect(['WM', 'OV', 'AC'].map(told)).toEqual(['NOTCONNECTED', 'NOT_CONNECTED', 'NOT_CONNECTED']);
  });

  // Goes through 11 types, 10 modes, 10 program codes and both connections, 2200 combinations, to
  // find a phase that a family can give but its map doesn't describe.
  test('of every type has a description where dashboards look for it', () => {
    for (const type of ['WM', 'WD', 'DW', 'NC', 'TD', 'OV', 'MW', 'WH', 'AP', 'KT', 'BL'] as const)
      for (const machMode of ['0', '1', '2', '3', '5', '6', '7', '8', '9', '10'])
        for (const prPhase of ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9'])
          for (const category of ['CONNECTED', 'DISCONNECTED'] as const) {
            // Without onOffStatus "1" an air purifier would never get to RUNNING.
            const values = `machMode=${machMode} prPhase=${prPhase} onOffStatus=1`;
            const phase = statusOf(type, values, { connectionStatus: { category } });
            // The loops run within one test, so the message has to name the type and phase that
            // failed. A phase without an entry has no title.
            expect(getAppliancePhase(phase, undefined, type).title, `${type} ${phase}`).toBeTruthy();
          }
  });
});

describe('the description of a phase', () => {
  test('comes from the map of the type', () => {
    // READY is also in the map of washing machines, but without these buttons, so the comparison
    // shows that the type's own map was used.
    expect(getAppliancePhase('READY', undefined, 'WH')).toEqual({
      title: 'WASHING_CMD&CTRL.PHASE_READY.TITLE',
      hideProgressBar: true,
      portholeAnimationJson: 'ready',
      primaryButton: { label: 'WH_CMD&CTRL.COMMANDS.SCHEDULE', icon: 'time-schedule', buttonType: 'NEW_SCHEDULE' },
      buttonSpecial: { svg: 'waterTank', literOfWater: true },
    });
    // A copy is returned, so a caller that changes it leaves the shared map as it was.
    expect(getAppliancePhase('READY', undefined, 'WH')).not.toBe(phaseDataMapWaterHeater.READY);
    // COOLDOWN is missing from the washing machine's map, so the centre has to find it in the
    // dryer's.
    expect(getAppliancePhase('COOLDOWN', undefined, 'LC').title).toContain('COOLDOWN');
    // A phase that the type's map doesn't know gives an empty description instead of an exception.
    expect(getAppliancePhase('COOKING', undefined, 'TD')).toEqual({});
  });

  // The special program's title replaces that of WASHING, but SPIN keeps its own.
  test('tells of a special program while it runs', () => {
    const title = (phase: Phase) => getAppliancePhase(phase, specialProgramKeys.CHECKUP, 'WM').title;
    expect([title('WASHING'), title('SPIN')]).toEqual([
      'WASHING_CMD&CTRL.SPECIAL_PROGRAMS_TITLES.CHECKUP',
      'WASHING_CMD&CTRL.PHASE_SPIN.TITLE',
    ]);
  });
});

// Hours alone may be a fraction: 1.5 * 60 is 90. Zero hours are a real report and give 0, whereas
// zero or unreadable minutes without hours give null. A name without prefix wins if it has a
// value, so 5 counts and not the dryer's 25.
test.each([
  ['remainingTimeHH=1 remainingTimeMM=30', undefined, 90],
  ['remainingTimeHH=1.5', undefined, 90],
  ['remainingTimeHH=0 remainingTimeMM=0', undefined, 0],
  ['remainingTimeMM=0', undefined, null],
  ['remainingTimeMM=x', undefined, null],
  ['TDremainingTimeMM=25', 'TD', 25],
  ['remainingTimeMM=5 TDremainingTimeMM=25', 'TD', 5],
  ['', undefined, null],
])('with "%s" (unit %s) %s minutes are left', (values, unit, minutes) => {
  expect(getMinutesLeft(shadow(values), unit)).toBe(minutes);
});

// The countdown starts at the latest report among hours, minutes and mode. With 90 minutes known
// at 10:00, 70 are left at 10:20. A pause at 10:09 freezes 50 at 41, and after going on at 10:30
// all 50 count from there, so 45 are left at 10:35. In the last case the washer's mode is newer
// than the dryer's; if it counted, 49 would be left.
test.each([
  ['runs down between two reports', 'remainingTimeHH=1@09:00 remainingTimeMM=30 machMode=2', '10:20', 70],
  ['stays at a minute when it’s overdue', 'remainingTimeMM=30 machMode=2', '23:00', 1],
  ['is never more than reported', 'remainingTimeMM=30 machMode=2', '09:50', 30],
  ['begins with the program that was delayed', 'remainingTimeMM=90 machMode=2@15:00', '15:10', 80],
  ['stands still before a delayed start', 'remainingTimeMM=90 machMode=5', '12:00', 90],
  ['runs down to a pause, and stands still in it', 'remainingTimeMM=50 machMode=3@10:09', '10:40', 41],
  ['goes on after a pause', 'remainingTimeMM=50 machMode=2@10:30', '10:35', 45],
  ['is that of the unit', 'TDremainingTimeMM=50 TDmachMode=2@10:30 WMmachMode=2@10:34', '10:35', 45],
])('the time left %s', (_, values, time, left) => {
  // The flag is taken from the text, and "TDmachMode=2" contains the same words. The prefix does
  // no harm in the other cases, since plain names are read first.
  const countdown = programCountdown(shadow(values), values.includes('machMode=2'), 'TD');
  expect(minutesLeftNow(countdown, Date.parse(`2025-06-01T${time}:00Z`))).toBe(left);
});

// The mode is checked before the flag: nine of the 50 minutes pass until the pause, and later ones
// don't count.
test('a paused oven’s time stands still on a page that takes it for running', () => {
  const countdown = programCountdown(shadow('remainingTimeMM=50 machMode=3@10:09'), true);
  expect(minutesLeftNow(countdown, Date.parse('2025-06-01T10:40:00Z'))).toBe(41);
});

// The end is reckoned from the report, 10:00 plus 40 minutes, and not from the current minute.
// Once that has passed, it moves along with the clock, hence 10:50.
test('a program ends at the same minute from one report to the next', () => {
  const countdown = programCountdown(shadow('remainingTimeMM=40@10:00 machMode=2'), true);
  const ends = ['10:00:00', '10:00:59', '10:25:30', '10:50:00'].map((time) =>
    new Date(endOf(countdown, Date.parse(`2025-06-01T${time}Z`))!).toISOString().slice(11, 16),
  );
  expect(ends).toEqual(['10:40', '10:40', '10:40', '10:50']);
});

test('without a live connection, nothing is told of a time that has passed', () => {
  // `programCountdown` doesn't know about the connection, so `isStale` is added to its result.
  const countdown = { ...programCountdown(shadow('remainingTimeMM=40@10:00 machMode=2'), true), isStale: true };
  const at = (time: string) => {
    const now = Date.parse(`2025-06-01T${time}Z`);
    return [minutesLeftNow(countdown, now), endOf(countdown, now) !== undefined];
  };
  // With a live connection one minute would remain at 10:40; here it falls to 0 and there is no
  // end any more.
  expect([at('10:39'), at('10:40')]).toEqual([
    [1, true],
    [0, false],
  ]);
});

// The mode, reported at 10:02, is newer than the delay and starts the count. The 60.5 minutes
// until 11:02:30 are rounded down to 60, so 180 of 240 are left.
test('the time until a delayed start runs down from the moment at which it was set', () => {
  const countdown = delayCountdown(shadow('delayTime=240 machMode=5@10:02'));
  expect(minutesLeftNow(countdown, Date.parse('2025-06-01T11:02:30Z'))).toBe(180);
});

describe('remote control', () => {
  const endLock = (value: string) => [{ parName: 'endOfCycleLock', parValue: value }];
  const offline = { connectionStatus: { category: 'DISCONNECTED' } } as const;

  // Silence counts as yes for a washing machine, but not for a single unit of a centre or for an
  // inverter. A dryer at END_MODE is refused although it says yes. For a centre as a whole, one
  // unit's yes is enough.
  test.each([
    ['a washing machine that says nothing', appliance('WM'), undefined, undefined, true],
    ['one that says no', appliance('WM', 'remoteCtrValid=0'), undefined, undefined, false],
    ['one that says yes, offline', appliance('WM', 'remoteCtrValid=1', offline), undefined, undefined, true],
    ['a locked dishwasher', appliance('DW', 'remoteCtrValid=1 machMode=7'), undefined, endLock('1'), false],
    ['a dishwasher without lock', appliance('DW', 'remoteCtrValid=1 machMode=7'), undefined, endLock('0'), true],
    ['a dryer at its end', appliance('TD', 'remoteCtrValid=1'), 'END_MODE', undefined, false],
    ['either unit', appliance('LC', 'WMremoteCtrValid=0 TDremoteCtrValid=1'), undefined, undefined, true],
    ['one unit', appliance('LC', 'TDremoteCtrValid=1', { unitName: 'WM' }), undefined, undefined, false],
    ['an inverter without battery', appliance('IN'), undefined, undefined, false],
  ] as const)('%s', (_, device, phase, attributes, isOn) => {
    expect(isRemoteControlOn(device, phase, attributes)).toBe(isOn);
  });

  // The battery's report is from 10:00, so the limit is 12:10: 125 minutes later it still counts,
  // after 131 it doesn't.
  test('of an inverter lasts ten minutes and its two hours', () => {
    // `isRemoteControlOn` is given no current time, so the clock itself has to be replaced.
    vi.useFakeTimers({ now: Date.parse('2025-06-01T12:05:00Z') });
    const inverter = appliance('IN', 'batteryStatus=1');
    expect(isRemoteControlOn(inverter)).toBe(true);
    vi.setSystemTime(Date.parse('2025-06-01T12:11:00Z'));
    expect(isRemoteControlOn(inverter)).toBe(false);
    // The replaced clock would otherwise stay in force for the tests that follow.
    vi.useRealTimers();
  });

  // Stricter than `isRemoteControlOn`, which accepts both a washing machine that says nothing and
  // one that is offline.
  test('in lists needs a connection and a clear yes', () => {
    const online = { connectionStatus: { category: 'CONNECTED' } } as const;
    const on = (values: string, more: Partial<Appliance>) => remoteCtrlOn(appliance('WM', values, more), {});
    expect([on('remoteCtrValid=1', online), on('', online), on('remoteCtrValid=1', offline)]).toEqual([
      true,
      false,
      false,
    ]);
  });
});

test('the machine modes that count as running depend on the type', () => {
  // Joins the codes that count as running, so "235" stands for the modes 2, 3 and 5. A pause
  // counts for a washing machine too.
  const running = (type: string) =>
    ['0', '1', '2', '3', '4', '5', '8'].filter((mode) => applianceTypeRunningMachMode(mode, type)).join('');
  // Comparing one object for all types makes a failure show each type that differs at once.
  expect(
    Object.fromEntries(
      ['WM', 'TD', 'DW', 'OV', 'KT', 'BL', 'TO', 'RVC', 'AC', 'REF'].map((type) => [type, running(type)]),
    ),
  ).toEqual({
    WM: '235',
    TD: '23458',
    DW: '2345',
    OV: '235',
    KT: '23',
    BL: '23',
    TO: '23',
    RVC: '12348',
    AC: '0123458',
    REF: '',
  });
});
