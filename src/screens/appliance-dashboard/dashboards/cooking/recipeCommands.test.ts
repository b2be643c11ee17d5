/*
 * Tests the start commands for recipes: what is sent and in which form, what a running recipe is
 * called, and which commands a microwave gets for its steps. They call the functions directly with
 * small commands and programs, without a store or an appliance.
 */
import { expect, test, vi } from 'vitest';
import { readCommand } from '@/appliances/catalogue/programTable';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { speakEnglish } from '@/programs/engine/test/speakEnglish';
import { getCommandMWRecip, getCookingTitle, sendCommandFromUtils } from './recipeCommands';

speakEnglish();

/**
 * Prepared under another command name and with an unreadable timestamp, so the test can see that
 * both are replaced on sending.
 */
const prepared = () => ({
  ...mapSendCommandPayload('mac', 'setParameters', {}, {}, { prTime: '20' }, 'OV'),
  timestamp: 'long ago',
});

test('a start is sent with its title and a new timestamp, and its input isn’t changed', () => {
  const send = vi.fn<(request: SendCommandRequest) => void>();
  const leave = vi.fn<() => void>();
  // Assigning to a frozen object throws in a module, so a change to the payload's own fields would
  // fail the test.
  const sendCommandPayload = Object.freeze(prepared());
  sendCommandFromUtils(send, Object.freeze({ sendCommandPayload }), 'Pie', { macAddress: 'mac' }, leave);

  const [request] = send.mock.lastCall!;
  expect(request).toMatchObject({ commandName: 'startProgram', applianceMacAddress: 'mac' });
  const { timestamp, transactionId, attributes } = request.sendCommandPayload;
  // 'long ago' would parse to NaN, which isn't above 0. The transaction id must contain the same
  // new timestamp.
  expect([Date.parse(timestamp) > 0, transactionId]).toEqual([true, `mac_${timestamp}`]);
  // The channel and origin from the preparation survive; only the title is added to them.
  expect(attributes).toEqual({ channel: 'mobileApp', origin: 'standardProgram', prStr: 'Pie' });
  expect(leave).toHaveBeenCalledOnce();
});

test.each([
  ['OV', { programName: 'Boil' }, 'Pie'],
  ['IH', { programName: 'Boil' }, 'Boil'],
  ['IH', { programName: 'Boil', manualRunningCommand: true }, 'Manual cooking'],
  ['IH', {}, 'Manual cooking'],
])('on %s a cooking with %j is called %s', (type, more, title) => {
  // An oven keeps the recipe's title even if a program name is there. A hob shows that name,
  // unless it's missing or the cooking is manual.
  expect(getCookingTitle({ sendCommandPayload: { ...prepared(), ...more } }, type, 'Pie')).toBe(title);
});

test('a microwave gets a start for each step that cooks, from the program of that recipe', () => {
  const program = (recipeId: string, family: string) =>
    readCommand({ prCode: '4', recipeId, prTime: '60', '+programFamily': family });
  // Only CAKE fits: ZERO has its number with a leading zero, and PLAIN belongs to another family.
  const programs = {
    ZERO: program('0123', 'recipe*'),
    PLAIN: program('123', 'standard*'),
    CAKE: program('123', 'recipe*'),
  };
  // The middle step has no `cookingMode` under that exact name, so three steps give two commands.
  // The last has no time and keeps the program's 60.
  const steps = [{ cookingMode: 'A', time: 90 }, { cooking_mode: 'B', time: 5 }, { cookingMode: 'C' }];

  expect(getCommandMWRecip(programs, null, steps, '0123#MW', 'mac')).toMatchObject([
    { programName: 'CAKE', recipeId: '0123#MW', macAddress: 'mac', parameters: { prTime: '90' } },
    { programName: 'CAKE', parameters: { prTime: '60' } },
  ]);
  // No matching program gives an empty list, whereas a recipe without steps gives undefined.
  expect(getCommandMWRecip(programs, null, steps, '7#MW', 'mac')).toEqual([]);
  expect(getCommandMWRecip(programs, null, [], '123#MW', 'mac')).toBeUndefined();
});
