/*
 * Pins down the rules of the purifier's model with plain values, without a store or a rendered
 * screen. The current time is passed in as an argument and the time zone is stubbed where it
 * matters, so results don't depend on when or where the tests run. Several tests send a value
 * through a pair of functions and back, because the forms, the service and the appliance write the
 * same thing differently.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { fitsPrefix, slotsOf, withChange } from './contactSlots';
import { convertSecondsTohhmmss, customOf, customOfParameters, isComplete, parametersOfCustom } from './customDiffuser';
import { CUSTOM_LEVEL, diffuserParams } from './diffuserLevels';
import { isKnownError, titleOfError } from './faults';
import { humidityLevels, percentOf } from './humidityLevels';
import { purifierStateOf } from './purifierState';
import { dayAndHourOf, nextReminderDate, roomTitle } from './reminders';
import { modeLookOf } from './runningModes';
import { overlapsDiffuser, proposedSlot, slotToSend } from './schedules';

// Without this, the stubbed time zone would carry over to the tests that follow.
afterEach(() => void vi.unstubAllEnvs());

// 11 March 2026 is a Wednesday, day 2. A time equal to now counts as past, so the second row moves
// on a week. In the last row, Sunday's 09:30 has passed, and the next Sunday is when clocks go
// forward in much of Europe: the time must still be 09:30.
test.each([
  [new Date(2026, 2, 11, 10), 2, '11:00', new Date(2026, 2, 11, 11)],
  [new Date(2026, 2, 11, 10), 2, '10:00', new Date(2026, 2, 18, 10)],
  [new Date(2026, 2, 11, 10), 4, '08:00', new Date(2026, 2, 13, 8)],
  [new Date(2026, 2, 11, 10), 0, '08:00', new Date(2026, 2, 16, 8)],
  [new Date(2026, 2, 15, 10), 0, '08:00', new Date(2026, 2, 16, 8)],
  [new Date(2026, 2, 22, 10), 6, '09:30', new Date(2026, 2, 29, 9, 30)],
])('on %s a reminder for day %i at %s falls on %s', (now, day, time, due) => {
  expect(nextReminderDate({ day, time }, now)).toEqual(due);
});

test('a reminder’s time is shown on the phone’s clock, also if it names no time zone', () => {
  // This zone is 5:30 ahead of UTC, so 20:00 on Wednesday becomes 01:30 on Thursday, and the
  // weekday has to change along with the time.
  vi.stubEnv('TZ', 'Asia/Kolkata');
  const room = { id: 'a', name: 'Kitchen', active: true, editable: true };
  const read = (date?: string) => dayAndHourOf({ ...room, date });
  expect(['2026-03-11T20:00:00Z', '2026-03-11T20:00:00', 'soon', undefined].map(read)).toEqual([
    { day: 3, time: '01:30' },
    { day: 3, time: '01:30' },
    undefined,
    undefined,
  ]);
});

// Only `editable` decides this: the same name in a room that isn't editable would go through the
// translation.
test('a typed name stays as it is, also when it reads like a key', () => {
  expect(roomTitle({ id: 'a', name: 'AP.ROOMS.KITCHEN', active: false, editable: true })).toBe('AP.ROOMS.KITCHEN');
});

// The diffuser runs on Monday from 23:00 to 23:45. Ending exactly at 23:00 already counts as
// meeting it. In the last row the end, 06:00, is compared as 360 minutes of the same day, which is
// before 23:00.
test.each([
  ['22:00', '23:30', 0, true],
  ['22:00', '23:00', 0, true],
  ['22:00', '22:30', 0, false],
  ['22:00', '23:30', 1, false],
  ['22:00', '06:00', 0, false],
])('sleep from %s to %s on day %i meets the diffuser: %s', (start, end, day, meets) => {
  expect(overlapsDiffuser({ start, end, days: [day] }, { start: '23:00', end: '23:45', days: [0] })).toBe(meets);
});

test('a slot is sent without leading zeros, and proposed again as it was stored', () => {
  const [soft, mid] = diffuserParams;
  const { start, end, days } = slotToSend({ start: '07:05', end: '00:15', days: [2] });
  // The stored slot names its days `weekDays`, which `slotOf` prefers to `days`.
  const stored = { aromaDiffuser: { start, end, weekDays: days, scheduledMode: soft.title } };
  expect([start, end]).toEqual(['7:05', '0:15']);
  expect(proposedSlot(soft, stored, '12:00')).toEqual({ start: '07:05', end: '00:15', days: [2] });
  // The stored slot belongs to another level, so a new one is proposed. The duration counts only
  // for the custom level; this slot lasts an hour and its end wraps past midnight.
  expect(proposedSlot(mid, stored, '23:30', '02:45')).toEqual({ start: '23:30', end: '00:30', days: [] });
  // 02:45 is 165 minutes, which takes 12:30 to 15:15.
  expect(proposedSlot(CUSTOM_LEVEL, { aromaDiffuser: {} }, '12:30', '02:45').end).toBe('15:15');
});

test('a custom session goes to the appliance and comes back the same', () => {
  const custom = { duration: '01:30', pumpOn: '00:01:30', pumpOff: '01:01:01' };
  // The duration is sent in minutes and the pump times in seconds, so "01:30" and "00:01:30" both
  // become "90".
  expect(parametersOfCustom(custom)).toEqual({ aromaDuration: '90', aromaPumpOn: '90', aromaPumpOff: '3661' });
  expect(customOfParameters(parametersOfCustom(custom))).toEqual(custom);
  // A pump time of zero and a missing one both become an empty text, which counts as 0 seconds.
  expect(isComplete(customOfParameters({ aromaDuration: '90', aromaPumpOn: '0', aromaPumpOff: undefined }))).toBe(
    false,
  );
  expect(convertSecondsTohhmmss(86_399)).toBe('23:59:59');
});

test('a custom session is proposed as it was stored, and what isn’t told of it as the purifier reports it', () => {
  const reported = { duration: '02:00', pumpOn: '00:00:10', pumpOff: '00:00:20' };
  const custom = { duration: '01:30', pumpOn: '00:01:30', pumpOff: '01:01:01' };
  const proposed = (stored: object) => customOf(stored, reported);
  // The session may lie at the top of the schedule or inside `aromaDiffuser`.
  expect([{ custom }, { aromaDiffuser: { custom } }].map(proposed)).toEqual([custom, custom]);
  expect([{}, { custom: true }, { custom: {} }].map(proposed)).toEqual([reported, reported, reported]);
  // The fallback works field by field: null isn't a text, so `pumpOn` comes from the report while
  // the stored duration stays.
  expect(proposed({ custom: { duration: '01:30', pumpOn: null } })).toEqual({ ...reported, duration: '01:30' });
});

test('a humidity that is missing, zero or no number gives way to the usual one', () => {
  expect([undefined, '0', 'x', '60'].map((reported) => percentOf(humidityLevels[1], reported))).toEqual([
    55, 55, 55, 60,
  ]);
});

// "4" is the index of max. A pending mode makes both look inactive only while it differs from the
// reported one.
test.each([
  [{}, ['available', 'active']],
  [{ pendingMode: '4' }, ['available', 'active']],
  [{ pendingMode: '2' }, ['inactive', 'inactive']],
  [{ onOffStatus: '0' }, ['inactive', 'inactive']],
  [{ isConnected: false }, ['inactive', 'inactive']],
])('in max mode with %j, auto and max look %j', (changes, looks) => {
  const facts = { machMode: '4', onOffStatus: '1', isConnected: true, pendingMode: undefined, ...changes };
  expect([modeLookOf('auto', facts), modeLookOf('max', facts)]).toEqual(looks);
});

// "0100" loses its leading zero as a mask; it has a help page but isn't soft, so the purifier is
// faulty. "xy" has no masks, yet still counts as an error.
test.each([
  ['00', [], false, 'working'],
  ['A0', ['20', '80'], true, 'working'],
  ['A5', ['01', '04', '20', '80'], false, 'faulty'],
  ['0100', ['100'], true, 'faulty'],
  ['xy', [], false, 'faulty'],
])('the code %s', (code, masks, isKnown, state) => {
  expect([masksOf(code), isKnownError(code), purifierStateOf('1', true, code)]).toEqual([masks, isKnown, state]);
});

test('only the exact masks of a purifier have titles', () => {
  expect(titleOfError('80', 'AP')).toBeTruthy();
  // These fail for different reasons: an unlisted mask, a listed one without its leading zero, and
  // another appliance type.
  expect([titleOfError('08', 'AP'), titleOfError('2', 'AP'), titleOfError('02', 'AS')].filter(Boolean)).toEqual([]);
});

test('contacts belong to the slots of their ids, and a change to one keeps the others', () => {
  const [second, stray, first] = [1, 7, 0].map((id) => ({ id, name: 'A', prefix: '+39', phoneNumber: '3331234567' }));
  // The id 7 matches no slot, so that contact doesn't appear.
  expect(slotsOf([second!, stray!]).map(({ contact }) => contact)).toEqual([undefined, second, undefined]);
  const add = { id: 0, known: [undefined], contact: first };
  const remove = { id: 0, known: [first], contact: undefined };
  expect(withChange([second!], add)).toEqual([first, second]);
  expect(withChange([first!, second!], remove)).toEqual([second]);

  const fromElsewhere = { ...first!, name: 'B' };
  // Slot 0 now holds a contact that this phone hasn't seen, so the new one moves to slot 1 and
  // takes its id.
  expect(withChange([fromElsewhere], add)).toEqual([fromElsewhere, { ...first, id: 1 }]);
  // Removing an unseen contact is refused.
  expect(withChange([fromElsewhere], remove)).toBeUndefined();
  // Repeating a change that was already saved returns the very same list, whichever slot the
  // contact ended up in.
  for (const saved of [[first!], [fromElsewhere, { ...first!, id: 1 }]]) expect(withChange(saved, add)).toBe(saved);
  const corrected = { ...first!, phoneNumber: '3337654321' };
  // `first` is known from an earlier attempt, so the correction may replace it.
  expect(withChange([first!], { id: 0, known: [undefined, first], contact: corrected })).toEqual([corrected]);
  // With the prefix's two digits, the first number has 12 and the last 16, one too many. The
  // second is shorter than six digits, and the third contains a plus sign.
  const typed = ['3331234567', '123', '+39333123456', '33312345678901'];
  expect(typed.map((number) => fitsPrefix('+39', number))).toEqual([true, false, false, false]);
});
