/*
 * Checks the number and the two button results that `stepperOf` derives from a setting, with
 * `settingsOf` building that setting from a command dictionary first. Both functions run together,
 * so the expected numbers depend on the values that `settingsOf` selects as well as on the search
 * for a neighbour.
 */
import { expect, test } from 'vitest';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { settingsOf } from './applianceSettings';
import { stepperOf } from './stepperOf';

/**
 * A text with two numbers leaves `incrementValue` undefined, which is how the case without a step
 * is made.
 */
const range = (text: string): ParameterDefinition => {
  const [minimumValue, maximumValue, incrementValue] = text.split(' ');
  return { typology: 'range', minimumValue, maximumValue, incrementValue };
};
const list = (...enumValues: string[]): ParameterDefinition => ({ typology: 'enum', enumValues });

test.each([
  ['a value between the strides of a long range', range('50 280 5'), 180, 180, 200, 175],
  ['the end of a long range', range('50 280 5'), 280, 280, 280, 275],
  ['a range without a step', range('35 75'), 50, 50, 55, 45],
  ['a range with an empty step', range('5 20 0'), 12, 12, 13, 11],
  ['a value finer than the steps', range('5 20 1'), 12.2, 12.2, 13, 12],
  ['a value below the range', range('16 30 1'), 10, 10, 16, 16],
  ['a list with a gap, which is closed', list('1', '2', '3', '5'), 5, 4, 5, 3],
])('the buttons of a setting start from %s', (_, tempSel, reported, shown, up, down) => {
  const commands = { settings: { setParameters: { parameters: { tempSel } } } };
  // For the list 1, 2, 3, 5, a reported 5 is shown as 4, yet the buttons return real values:
  // nothing lies above 5, so up stays at 5, and down gives 3.
  const { value = Number.NaN, step, next } = stepperOf(settingsOf(commands)[0]!, String(reported));
  expect([value, next(value + step), next(value - step)]).toEqual([shown, up, down]);
});

test('a setting that the appliance has not reported shows nothing, and begins with its default', () => {
  const commands = {
    settings: { setParameters: { parameters: { tempSel: { ...range('16 30 1'), defaultValue: '22' } } } },
  };
  // Without a reported value `next` ignores its aim, so 16 still gives the default 22.
  const { value, next } = stepperOf(settingsOf(commands)[0]!, undefined);
  expect([value, next(16)]).toEqual([undefined, 22]);
});

test('a setting without limits has no buttons', () => {
  const commands = { settings: { setParameters: { parameters: { tempSel: { typology: 'range' } } } } };
  expect(settingsOf(commands)).toEqual([]);
});
