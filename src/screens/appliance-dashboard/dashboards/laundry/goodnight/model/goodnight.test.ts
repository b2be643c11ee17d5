/*
 * Tests the rules of the night pause as plain functions of an option, a machine and a time. They
 * cover when the pause is offered at a start, which flag of a command it sets, and when the app
 * asks in the morning. The time is passed in, so no clock has to be faked.
 */
import { expect, test } from 'vitest';
import { washingMachines } from '@/appliances/catalogue/families/washers';
import { machineOf } from '@/programs/engine/test/machineOf';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { isResumeDue, type Morning } from './morning';
import { isGoodnightActivated, nightValues, UNANSWERED } from './night';

const at = (time: string) => new Date(`2026-03-10T${time}`);
const on = { enabled: true, timeRange: { eveningTime: '22:00', morningTime: '07:00' }, ...UNANSWERED };
/**
 * A night that lies wholly after midnight, from 0:30 to 9:00, so 23:00 is outside it and 08:59
 * inside.
 */
const late = { ...on, timeRange: { eveningTime: '0:30', morningTime: '9:00' } };

// A record with nothing but enabled: false counts as never asked, while a fuller one that is off
// counts as switched off and ends the offers.
test.each<[string, GoodnightOption | undefined, string, boolean]>([
  ['never asked', undefined, '22:00', true],
  ['never asked, by day', undefined, '21:59', false],
  ['never asked, which the cloud tells as off', { enabled: false }, '03:00', true],
  ['switched off', { ...on, enabled: false }, '23:00', false],
  ['declined last night', { ...on, isIgnoredByUser: true }, '23:00', true],
  ['before a night that begins after midnight', late, '23:00', false],
  ['within it', late, '08:59', true],
  ['saved without times', { ...on, timeRange: { eveningTime: '', morningTime: '' } }, '23:00', true],
])('when the night option is offered: %s', (_, option, time, isOffered) => {
  const program = { parameters: { goodNight: { typology: 'range' } } } as const;
  expect(isGoodnightActivated(true, program, option, at(time))).toBe(isOffered);
  // Time and option alone aren't enough: the machine must be of a fitting type, and the program
  // must have a night parameter.
  expect(isGoodnightActivated(false, program, option, at(time))).toBe(false);
  expect(isGoodnightActivated(true, {}, option, at(time))).toBe(false);
});

// If a command has both flags, goodNight is the one to be set. If it has neither, no parameter is
// added.
test('only one flag is set, and only if the command has it', () => {
  expect(nightValues({ goodNight: '0', nightWashStatus: '0' }, true)).toEqual({ goodNight: '1' });
  expect(nightValues({ goodNight: '', nightWashStatus: '1' }, false)).toEqual({ nightWashStatus: '0' });
  expect(nightValues({ temp: '40' }, true)).toEqual({});
});

const washer = (remoteCtrValid: string, category: 'CONNECTED' | 'DISCONNECTED' = 'CONNECTED') => {
  const model = washingMachines.wash4k7;
  const { appliance } = machineOf({ ...model, status: { ...model.status, remoteCtrValid } });
  return { ...appliance, connectionStatus: { category } };
};
/**
 * In this state the question is due in the morning. Each row below replaces one field of it, so a
 * false result has a single cause.
 */
const resting: Morning = { appliance: washer('1'), phase: 'GNPAUSE', option: on };
/**
 * Put off at 07:05, the question still waits at 07:20, after 15 minutes, and is due at 07:35,
 * after 30.
 */
const putOff = {
  ...on,
  userChoseInTheMorning: true,
  whatUserChose: 'remind',
  whenUserChose: at('07:05').toISOString(),
};

test.each<[string, Partial<Morning>, string, boolean]>([
  ['before the morning', {}, '06:59', false],
  ['in the morning', {}, '07:01', true],
  ['late in the evening, which is after seven too', {}, '23:40', false],
  ['put off a quarter of an hour ago', { option: putOff }, '07:20', false],
  ['put off half an hour ago', { option: putOff }, '07:35', true],
  ['declined', { option: { ...on, isIgnoredByUser: true } }, '08:00', false],
  ['the pause was only chosen for this program', { option: { enabled: false } }, '08:00', true],
  ['paused by hand', { phase: 'PAUSE' }, '08:00', false],
  ['remote control off', { appliance: washer('0') }, '08:00', false],
  ['offline', { appliance: washer('1', 'DISCONNECTED') }, '08:00', false],
])('when the app asks in the morning: %s', (_, changes, time, isDue) => {
  expect(isResumeDue({ ...resting, ...changes }, at(time))).toBe(isDue);
});
