/*
 * Sends commands to the demo service and checks the messages that it emits as fake time passes. A
 * subscription made before each test collects them in one array, and the helpers reduce that to
 * titles or to the values of chosen parameters. Afterwards the service is destroyed, so the next
 * test gets a new instance without running programs or reported values. Many tests let 60
 * simulated minutes pass, far more than a program takes, to show that nothing is sent beyond its
 * end.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { DemoMessage } from '../live/model/MqttEvent';
import { shadowChangesOf } from '../live/model/shadowChanges';
import type { Appliance } from '../model/Appliance';
import type { ApplianceType } from '../model/ApplianceType';
import { parameterOf } from '../model/parameterOf';
import { DemoProgramsService } from './DemoProgramsService';
import { DEMO_MINUTE_MS } from './simulations/cycles';

/** Longer than the initial messages of any program. */
const OPENING_MS = 1900;

/**
 * Some tests assign a new array halfway, to look at later messages only. The subscription pushes
 * to whatever array the variable holds then.
 */
let messages: DemoMessage[];
/**
 * Looks the instance up at each call, since a destroyed one is replaced by the next getInstance.
 */
const service = () => DemoProgramsService.getInstance();
const pass = (ms: number) => vi.advanceTimersByTime(ms);
const appliance = (applianceTypeName: ApplianceType, more: Partial<Appliance> = {}): Appliance => ({
  macAddress: `demo-${applianceTypeName}`,
  applianceTypeName,
  ...more,
});
const start = (target: Appliance, parameters: Record<string, string> = {}, name = 'PROGRAMS.WM_WD.MIXED') =>
  service().startProgram('t-1', target, name, parameters);

/** The title of each message, with the values of the given parameters. */
const told = (...names: string[]) =>
  messages.flatMap(({ value: { title, data } }) => {
    // Not every message contains changes. One without any of the wanted parameters is left out of
    // the result, so the expected lists skip it.
    const changes = shadowChangesOf({ category: title, data }) ?? {};
    const values = names.flatMap((name) => {
      const change = parameterOf(changes, name);
      return change ? [`${name} ${change.parNewVal}`] : [];
    });
    return values.length > 0 ? [`${title}: ${values.join(', ')}`] : [];
  });
const titles = () => messages.map(({ value }) => value.title);
/**
 * Takes the last word of the last matching line: 'STATUS_CHANGE: machMode 3' gives '3'. A
 * parameter that was never reported gives undefined.
 */
const last = (name: string) => told(name).at(-1)?.split(' ').at(-1);

beforeEach(() => {
  // The fake clock has to be in place before a command creates its timers.
  vi.useFakeTimers();
  messages = [];
  service().mqttMessage$.subscribe((message) => messages.push(message));
});

afterEach(() => {
  DemoProgramsService.destroyInstance();
  vi.useRealTimers();
});

test('a washing program begins, runs down minute by minute and leaves the machine ready for the next', () => {
  start(appliance('WD'), { temp: '60', prCode: '5', prPosition: '5' });
  pass(60 * DEMO_MINUTE_MS);
  expect(titles()[0]).toBe('TECHNICAL_ACTIVITY_ID');
  // The program starts with 10 minutes and counts down to 0; the final message then repeats the 0
  // together with the ready state. The opening TECHNICAL_ACTIVITY_ID has none of these parameters
  // and is therefore missing here.
  expect(told('machMode', 'prPhase', 'remainingTimeMM', 'temp')).toEqual([
    'STATUS_CHANGE: machMode 2, remainingTimeMM 10, temp 60',
    'STATUS_CHANGE: prPhase 2',
    ...[9, 8, 7, 6, 5, 4, 3, 2, 1, 0].map((left) => `STATUS_CHANGE: remainingTimeMM ${left}`),
    'CYCLEACTIVITYEND: machMode 1, prPhase 0, remainingTimeMM 0',
  ]);
  expect(vi.getTimerCount()).toBe(0);
});

describe.each(['WD', 'DW', 'TD', 'OV', 'MW'] as const)('a paused program of type %s', (type) => {
  test.each([
    ['before its first minute', 100, 10],
    ['after four minutes', OPENING_MS + 4 * DEMO_MINUTE_MS, undefined],
  ])('%s stays paused and goes on with the time it had', (_, ms, expected) => {
    const target = appliance(type);
    start(target);
    pass(ms);
    // After 100 ms there's no reported time to read yet, so the table gives the full 10 minutes.
    // In the other case the last reported value counts.
    const left = expected ?? Number(last('remainingTimeMM'));
    service().pauseWashProgram('t-2', target);
    pass(60 * DEMO_MINUTE_MS);
    expect(last('machMode')).toBe('3');

    messages = [];
    service().resumeWashProgram('t-3', target);
    pass(OPENING_MS);
    expect(last('machMode')).toBe('2');
    // A resumed program goes on from where it was: with 10 minutes left, the first value after the
    // resume is 9.
    expect(last('remainingTimeMM')).toBe(String(left - 1));
    pass(60 * DEMO_MINUTE_MS);
    // A second end would mean that the simulation from before the pause was still running.
    expect(titles().filter((title) => title === 'CYCLEACTIVITYEND')).toHaveLength(1);
  });
});

test('the units of a laundry centre run side by side, and each obeys its own commands', () => {
  const [washer, dryer] = (['WM', 'TD'] as const).map((unitName) => appliance('LC', { unitName }));
  // Without a unit, the program's name decides which unit runs it, here the washer.
  start(appliance('LC', { unitName: undefined }), { prCode: '5' });
  start(dryer!, { prCode: '3' }, 'PROGRAMS.TD.MIXED');
  pass(OPENING_MS + 2 * DEMO_MINUTE_MS);
  service().pauseWashProgram('t-2', dryer!);
  pass(2 * DEMO_MINUTE_MS);
  // Both units report under the same address, and the prefixes WM and TD tell their parameters
  // apart. The pause holds the dryer at 7 minutes while the washer counts on.
  expect([last('TDprCode'), last('TDmachMode'), last('TDremainingTimeMM')]).toEqual(['3', '3', '7']);
  expect([last('WMprCode'), last('WMmachMode'), last('WMremainingTimeMM')]).toEqual(['5', '2', '6']);

  service().stopProgram('t-3', washer!);
  pass(DEMO_MINUTE_MS);
  expect([last('WMmachMode'), last('TDmachMode')]).toEqual(['1', '3']);
});

test('a stopped program is over, and there is nothing left to resume', () => {
  const target = appliance('TD');
  start(target);
  pass(5 * DEMO_MINUTE_MS);
  service().stopProgram('t-2', target);
  pass(60 * DEMO_MINUTE_MS);
  expect([last('machMode'), last('prPhase'), last('remainingTimeMM')]).toEqual(['1', '0', '0']);
  messages = [];
  service().resumeWashProgram('t-3', target);
  pass(60 * DEMO_MINUTE_MS);
  // The stopped program has been removed from the running ones, so a resume gets the answer of an
  // idle appliance: it's ready.
  expect(told('machMode')).toEqual(['STATUS_CHANGE: machMode 1']);
});

test.each([
  ['WD', 'machMode'],
  ['LC', 'WMmachMode'],
] as const)('an idle %s answers a stop, and ends no program', (type, mode) => {
  service().stopProgram('t-1', appliance(type));
  pass(60 * DEMO_MINUTE_MS);
  expect(told(mode)).toEqual([`STATUS_CHANGE: ${mode} 1`]);
  expect(titles()).toEqual(['STATUS_CHANGE']);
});

test('each message contains its title, the program’s name, and the changed values', () => {
  start(appliance('WD'));
  pass(60 * DEMO_MINUTE_MS);
  // Some messages have their content in data.message, others directly in data.
  const events = messages.map(({ value: { data } }) => (data.message ?? data) as Record<string, unknown>);
  // The opening message has activityStarted in place of a timestamp, and its transaction id is
  // formed from that.
  for (const { transactionId, timestamp, activityStarted } of events)
    expect(transactionId).toBe(`demo-WD_${String(timestamp ?? activityStarted)}`);
  expect(events[0]).toMatchObject({ activity: { attributes: { programName: 'WM_WD.MIXED' } } });
  expect(events.at(-1)).toMatchObject({
    programName: 'WM_WD.MIXED',
    parameters: expect.arrayContaining([{ parName: 'machMode', parOldVal: '2', parNewVal: '1' }]),
  });
});

test('a second start replaces the first, except on a hob, where each zone cooks by itself', () => {
  // The washer is started twice but ends once, and the two zones of the hob end separately, which
  // makes the three ends expected below.
  start(appliance('WM'));
  pass(5 * DEMO_MINUTE_MS);
  start(appliance('WM'));
  const hob = appliance('IH');
  start(hob, { zone: '1', prCode: '2', prPhase1_Power: '9', prPhase1_Time: '5' });
  // This zone is given as a zoneMap instead of a number; '04' selects zone 3, as powerZ3 shows.
  start(hob, { zoneMap: '04', prCode: '3', prPhase1_Power: '4', prPhase1_Time: '8' });
  service().stopProgram('t-2', hob);
  pass(60 * DEMO_MINUTE_MS);
  expect(titles().filter((title) => title === 'CYCLEACTIVITYEND')).toHaveLength(3);
  expect(told('powerZ1', 'powerZ3').map((line) => line.replace('STATUS_CHANGE: ', ''))).toEqual([
    'powerZ1 9',
    'powerZ3 4',
    'powerZ1 0',
    'powerZ3 0',
  ]);
});

test('a delayed program reports its waiting time, one minute per second', () => {
  start(appliance('WD'), { delayTime: '30' });
  pass(DEMO_MINUTE_MS);
  expect([last('machMode'), last('delayTime')]).toEqual(['5', '30']);
  pass(28 * DEMO_MINUTE_MS);
  // After 28 more minutes, 30 - 28 = 2 minutes of the delay remain.
  expect([last('machMode'), last('delayTime')]).toEqual(['5', '2']);
  pass(5 * DEMO_MINUTE_MS);
  expect(last('machMode')).toBe('2');
});

test('an oven with a probe is done when the food is', () => {
  start(appliance('OV'), { tempSelEmployedProbe1: '60', zoneEmployedProbe1: '1' }, 'PROGRAMS.OV.ROAST_MEAT');
  pass(60 * DEMO_MINUTE_MS);
  const ticks = told('remainingTimeMM', 'tempEmployedProbe1').filter((line) => line.includes('remainingTimeMM'));
  // The last tick shows 1 minute; the 0 comes with the message that ends the program.
  expect(ticks.at(-2)).toBe('STATUS_CHANGE: remainingTimeMM 1, tempEmployedProbe1 70');
  expect(ticks.at(-1)).toContain('CYCLEACTIVITYEND');
});

test('an air conditioner starts with usual values for what the command leaves open', () => {
  const names = ['onOffStatus', 'machMode', 'windDirectionHorizontal', 'windDirectionVertical', 'windSpeed', 'tempSel'];
  start(appliance('AC'), { machMode: '4' }, 'PROGRAMS.AC.IOT_HEAT');
  pass(OPENING_MS);
  const status =
    'onOffStatus 1, machMode 4, windDirectionHorizontal 2, windDirectionVertical 5, windSpeed 1, tempSel 22';
  // The command contained only machMode, so the other values are defaults. The start and the
  // status after it report the same set.
  expect(told(...names)).toEqual([`CYCLEACTIVITYSTART: ${status}`, `STATUS_CHANGE: ${status}`]);
  service().stopProgram('t-2', appliance('AC'));
  pass(OPENING_MS);
  expect(last('onOffStatus')).toBe('0');
});

test('a diffuser session runs down, and ends early when the purifier is switched off', () => {
  const set = (parameters: Record<string, string>) => service().setParameters('t-1', appliance('AP'), parameters);
  const session = () => [last('aromaStatus'), last('aromaTimeLeft')];
  set({ aromaStatus: '3' });
  // The half minute puts the check between two ticks. A session without a given duration has 30
  // minutes, so 20 are left after 10.
  pass(DEMO_MINUTE_MS * 10.5);
  expect(session()).toEqual(['3', '20']);
  pass(DEMO_MINUTE_MS * 20);
  expect(session()).toEqual(['0', '0']);
  set({ aromaStatus: '4', aromaDuration: '90' });
  pass(DEMO_MINUTE_MS * 1.5);
  expect(session()).toEqual(['4', '89']);
  set({ onOffStatus: '0' });
  pass(DEMO_MINUTE_MS * 5);
  // The remaining time stays at 89, because switching off ends the countdown without reporting a
  // new value.
  expect(session()).toEqual(['0', '89']);
});

test.each([
  ['OV', undefined, 'tempSel'],
  ['LC', undefined, 'silentMode'],
  // The dryer is open, but the setting is that of the whole appliance.
  ['LC', 'TD', 'silentMode'],
] as const)('an %s (unit: %s) takes over a new %s, and its program goes on', (type, unitName, setting) => {
  const target = appliance(type, { unitName });
  start(target);
  pass(4 * DEMO_MINUTE_MS);
  // The setting is reported without a unit's prefix even when the dryer is the open unit, so its
  // plain name is looked up below.
  service().setParameters('t-2', target, { [setting]: '200' });
  pass(60 * DEMO_MINUTE_MS);
  expect(last(setting)).toBe('200');
  expect(titles().at(-1)).toBe('CYCLEACTIVITYEND');
});

test('when the service is destroyed, all simulations end', () => {
  start(appliance('WD'));
  start(appliance('IH'), { zone: '2' });
  pass(500);
  // Makes sure that both simulations have begun; otherwise the silence after the destruction would
  // prove nothing.
  expect(new Set(messages.map(({ value: { data } }) => ((data.message ?? data) as Appliance).macAddress)).size).toBe(2);
  const count = messages.length;
  DemoProgramsService.destroyInstance();
  pass(60 * DEMO_MINUTE_MS);
  expect(messages).toHaveLength(count);
  expect(vi.getTimerCount()).toBe(0);
});

test('a TV obeys the keys of its remote control, however fast they follow each other', () => {
  const value = (parNewVal: string) => ({ parNewVal, lastUpdate: '' });
  const parameters = { onOffStatus: value('1'), volume: value('27'), channel: value('69') };
  const tv = appliance('TV', { lastShadow: { parameters } });
  const press = (key: Record<string, string>) => service().setParameters('t-1', tv, key);
  // The appliance passed in still says 27 at each tap. The result of 30 requires that each step
  // builds on the value reported last, not on this shadow.
  for (let taps = 0; taps < 3; taps += 1) press({ volumeStep: '1' });
  press({ displayedApp: '3' });
  press({ onOffToggle: '1' });
  // The TV was switched off just before, so this key has no effect and no channel is reported.
  press({ channelStep: '1' });
  pass(DEMO_MINUTE_MS);
  expect(['volume', 'displayedApp', 'onOffStatus', 'channel'].map(last)).toEqual(['30', '3', '0', undefined]);
});
