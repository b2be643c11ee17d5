/*
 * Checks what the ovens' programs send in three cases: a recipe's start, its repetition from a
 * card, and a change while it cooks. The payloads are only built and compared, so the tests need
 * no store.
 */
import { expect, test } from 'vitest';
import { readCommand } from '@/appliances/catalogue/programTable';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { repeatedStart } from '../dashboard/repeatedStart';
import { runningChange } from './model/runningChange';
import { recipeStart, type PreparedRecipe } from './recipe/recipeStart';

/**
 * The duration, 75, differs from the program's prTime, 40, so the tests can tell which of them is
 * sent.
 */
const recipe: PreparedRecipe = {
  detailRecipe: { idRef: '83#OV', title: 'Roast chicken' },
  program: {
    programName: 'FAN',
    parameters: { tempSel: '180', prTime: '40', preheatStatus: '1', zoneEmployedProbe1: '3' },
    ancillaryParameters: { probe: '1' },
  },
  duration: 75,
};

/**
 * The range up to 600 lets the recipe's 75 through unchanged.
 */
const fan = { FAN: readCommand({ prTime: '1..600/1=40' }) };

/**
 * Builds the payload of the shared recipe, with changes laid over its top-level fields only.
 */
const sent = (
  applianceTypeName: 'OV' | 'MW',
  changes?: Partial<PreparedRecipe>,
  commands: ApplianceCommands = { startProgram: fan },
) =>
  recipeStart({ ...recipe, ...changes }, { appliance: { macAddress: 'aa', applianceTypeName }, commands })
    .sendCommandPayload;

test('a recipe travels under its reference, and as a number among the parameters', () => {
  expect(sent('OV')).toMatchObject({
    programName: 'FAN',
    recipeId: '83#OV',
    parameters: { recipeId: 83, prTime: '75', preheatStatus: '1', zoneEmployedProbe1: '3' },
    ancillaryParameters: { probe: '1' },
  });
  // Without a reference the key has to be missing altogether; a key with the value undefined would
  // fail here.
  expect(sent('OV', { detailRecipe: {} }).parameters).not.toHaveProperty('recipeId');
});

test('a recipe that is started again from its card travels in the same way', () => {
  // The id starts as the text '83' here, while the number 83 is expected among the sent
  // parameters.
  const earlier = { command: { programName: 'FAN', parameters: { recipeId: '83', prTime: '75' } }, title: 'Roast' };
  const owner = { oven: { macAddress: 'aa', applianceTypeName: 'OV' } as const, programs: { startProgram: fan } };
  const again = repeatedStart({ ...earlier, recipe: '83#OV' }, owner).sendCommandPayload;
  expect(again).toMatchObject({ recipeId: '83#OV', parameters: { recipeId: 83, prTime: '75' } });
});

test('the appliance and the choice of the probe change what a recipe sends', () => {
  expect(sent('MW').parameters.preheatStatus).toBe('0');
  expect(sent('OV', { withoutProbe: true }).parameters.zoneEmployedProbe1).toBe('0');
  // The recipe is shared by the tests, so building a command without the probe must not have
  // written to it.
  expect(recipe.program.parameters?.zoneEmployedProbe1).toBe('3');

  const startProgram = { FAN: readCommand({ prTime: '1..60/1=40' }) };
  // As the range ends at 60, the duration of 75 is cut to 60. The recipe's own probe entry has to
  // give way to the steps from the settings.
  const bounded = sent('OV', {}, { startProgram, settings: { setParameters: readCommand({ '+steps': '2' }) } });
  expect([bounded.parameters.prTime, bounded.ancillaryParameters]).toEqual(['60', { steps: '2' }]);
});

test('a change while it cooks sends a duration only when it is another', () => {
  const payload = mapSendCommandPayload('aa', 'setParameters', {}, {}, { preheatStatus: '1', lightStatus: '0' }, 'OV');
  // The third argument holds the running duration, 40: a chosen 40 is left out, while 55 is sent.
  // The payload's preheatStatus and lightStatus must not appear in either result.
  const change = (prTime: string, isGeneric: boolean) =>
    runningChange(payload, { tempSel: '200', prTime }, { prTime: '40' }, isGeneric);
  expect(change('40', false).parameters).toEqual({ tempSel: '200', onOffStatus: '1' });
  expect(change('55', true).parameters).toEqual({ tempSel: '200', prTime: '55', onOffStatus: '1' });
  expect([false, true].map((is) => change('40', is).ancillaryParameters)).toEqual([{}, { isGenericProgram: '1' }]);
});
