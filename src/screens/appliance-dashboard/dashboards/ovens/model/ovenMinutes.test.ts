/*
 * Checks the conversion between the time for which food cooks and the `prTime` that an oven is
 * sent. Each start is converted, then turned back and converted again, which has to give the same
 * command. That guards against a time that grows whenever a program is repeated from its card.
 */
import { expect, test } from 'vitest';
import { readCommand, type Notes } from '@/appliances/catalogue/programTable';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { withCookingMinutes, withSentMinutes } from './ovenMinutes';

const LISTED = '30|45*|60|120';

/**
 * The preheating time of 8 minutes is in each dictionary, but is only added if the type is manual
 * and the start preheats.
 */
const commandsFor = (prTime: string, preheatType: string): ApplianceCommands => ({
  applianceModel: { attributes: [{ parName: 'preheatType', parValue: preheatType }] },
  startProgram: { ROAST: readCommand({ prTime, '+preheatTime': '8' } satisfies Notes) },
});

const start = (parameters: CommandPayload['parameters'], type = 'OV', notes = {}): CommandPayload => ({
  ...mapSendCommandPayload('aa', 'startProgram', {}, notes, parameters, type, true),
  programName: 'ROAST',
});

const hot = { preheatStatus: '1' };
const withProbe = { tempSelEmployedProbe1: '55' };

// With the probe, 45 minutes need 63 with the time in hand, and the first offered time that is
// long enough is taken: 63 in steps of one, 70 in steps of ten, 120 from the list. Preheating by
// the clock comes on top, so 63 becomes 71. It may pass the longest offered time, as 600 becomes
// 608.
test.each([
  ['by time', '45', {}, '1..600/1=45', 'manual', '45'],
  ['preheated by the clock', '45', hot, '1..600/1=45', 'manual', '53'],
  ['preheated by its own probe', '45', hot, '1..600/1=45', 'auto', '45'],
  ['not preheated', '45', { preheatStatus: '0' }, '1..600/1=45', 'manual', '45'],
  ['at the longest time', '600', hot, '1..600/1=45', 'manual', '608'],
  ['with a fixed time', '30', hot, '30', 'manual', '38'],
  ['with listed times', '45', hot, LISTED, 'manual', '53'],
  ['until the core is done', '45', withProbe, '1..600/1=45', 'auto', '63'],
  ['until then, preheated', '45', { ...withProbe, ...hot }, '1..600/1=45', 'manual', '71'],
  ['until then, in steps of ten', '45', withProbe, '10..300/10=40', 'auto', '70'],
  ['until then, with listed times', '45', withProbe, LISTED, 'auto', '120'],
  ['an own recipe with its longest times', '300', { ...withProbe, steps: '[]' }, '1..3000/1=40', 'auto', '300'],
])('%s, %s minutes are sent as they have to be', (_, prTime, values, offered, preheatType, expected) => {
  const commands = commandsFor(offered, preheatType);
  const sent = withSentMinutes(start({ prTime, ...values }), commands);
  expect(sent.parameters).toEqual({ prTime: expected, ...values });
  // Started again from its card it's the same, however often.
  expect(withSentMinutes(withCookingMinutes(sent, commands), commands)).toEqual(sent);
});

test('a program started with its defaults is preheated by the note beside its parameters', () => {
  const commands = commandsFor('1..600/1=30', 'manual');
  // Here `preheatStatus` isn't among the parameters but in the notes, and has to count all the
  // same: 30 + 8 for '1', and 30 for '0'.
  const minutes = ['1', '0'].map(
    (preheatStatus) => withSentMinutes(start({ prTime: '30' }, 'OV', { preheatStatus }), commands).parameters.prTime,
  );
  expect(minutes).toEqual(['38', '30']);
});

test('seconds of a microwave, and a change while the oven runs, stay as they are', () => {
  const commands = commandsFor('1..600/1=30', 'manual');
  const change = { ...start({ prTime: '30', ...hot }), commandName: 'setParameters' } as const;
  // The three are left alone for different reasons: another type of appliance, a command that
  // doesn't start anything, and a start without a time.
  for (const command of [start({ prTime: '90', ...hot }, 'MW'), change, start({ tempSel: '180' })])
    expect(withSentMinutes(command, commands)).toEqual(command);
});
