/*
 * Checks the figures shown for a program, partly on real catalogue models and partly on small
 * tables. Catalogue programs are first given the values of a plain start, then the choices of the
 * case, so each expectation is a difference from the default.
 */
import { expect, test } from 'vitest';
import { translate } from '@/app/core/translate';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import type { Model } from '@/appliances/catalogue/Model';
import { commandValues, mapCommandParameters } from '@/appliances/model/commandValues';
import { getWashDrySteamCyclesDuration } from '@/appliances/model/durations/cycleDurations';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { cycleFigures } from './cycleFigures';
import { formattedDuration } from './durationTexts';
import { ecoIndexCalculation, getEcoIndexLevel } from './ecoIndex';
import { paseLoadCapacityDW } from './loadCapacity';

/**
 * The choices of a case come last and so override the plain start. An unknown program name throws
 * an error, as the `!` checks nothing.
 */
function figuresOf({ programs, attributes, record }: Model, name: string, choices = {}) {
  const program = programs(attributes)[name]!;
  const values = commandValues(program.parameters, { choices: { ...plainStartChoices(program), ...choices } });
  return cycleFigures(record.applianceTypeName, program, values);
}

test.each([washerDryers.kormelPro, dryers.kw5, dishwashers.q36])(
  'unchanged programs of $id have their stated label',
  (model) => {
    // Programs without a label are left out: theirs is NaN after `Number`, and NaN > 0 is false.
    // For the others the correction for changed values has to cancel out.
    const stated = Object.entries(model.programs(model.attributes))
      .map(([name, program]) => [name, Number(mapCommandParameters(program.ancillaryParameters).energyLabel)] as const)
      .filter(([, label]) => label > 0);
    expect(stated.map(([name]) => [name, figuresOf(model, name).energy])).toEqual(stated);
  },
);

test('heat and drying cost efficiency; drying also takes time and a smaller load', () => {
  const cotton = (choices = {}) => figuresOf(washerDryers.kormelPro, 'PROGRAMS.WM_WD.RESISTANT_COTTON', choices);
  expect(cotton({ temp: 90 }).energy).toBeLessThan(cotton().energy);
  expect(cotton({ temp: 20 }).energy).toBeGreaterThan(cotton().energy);
  expect(cotton().loadCapacity).toBe('9');
  // Drying takes two levels off the washing label, but `toLevel` stops at 1, so a washing label of
  // 3 or less ends there.
  expect(cotton({ dryLevel: 3 })).toMatchObject({ loadCapacity: '6', minutes: cotton().minutes! + 140, energy: 1 });
  expect(figuresOf(washerDryers.kormelPro, 'PROGRAMS.WM_WD.DELICATES').loadCapacity).toBe('2.5');
});

// By minutes, 30 give 5.5 - 0.5 = 5 and 150 give 5.5 - 2.5 = 3, before a stated label is taken
// into account. The last row has the same `dryTime` on both sides, which must not matter beside a
// level above 0.
test.each([
  [{ dryLevel: '1' }, { dryLevel: '4' }, dryers.kw5],
  [{ dryLevel: '12' }, { dryLevel: '15' }, dryers.highLevels],
  [{ dryLevel: '0', dryTimeMM: '30' }, { dryLevel: '0', dryTimeMM: '150' }, dryers.kw5],
  // The times are numbered from the longest to the shortest.
  [{ dryLevel: '0', dryTime: '4' }, { dryLevel: '0', dryTime: '1' }, dryers.kormel],
  [{ dryLevel: '1', dryTime: '1' }, { dryLevel: '4', dryTime: '1' }, dryers.kormel],
])('drying with %o is very efficient, and with %o less', (short, long, model) => {
  const energyWith = (choices: object) => figuresOf(model, 'PROGRAMS.TD.COTTON', choices).energy;
  expect(energyWith(short)).toBe(5);
  expect(energyWith(long)).toBeLessThan(5);
});

// The entry 0 means that no duration is known, so the result is undefined and not 0.
test.each([
  [{ dryLevel: '2' }, 80],
  [{ dryLevel: '0', dryTime: '2' }, 45],
  [{ dryLevel: '2', remainingTimeMM: '33' }, 33],
  [{ dryLevel: '0', dryTime: '1' }, undefined],
])('a dryer with %o takes %s minutes', (parameters, minutes) => {
  const times = { dryLevel: { 2: 80 }, dryTime: { 1: 0, 2: 45 } };
  expect(getWashDrySteamCyclesDuration('TD', parameters, {}, times)).toBe(minutes);
});

test('durations in words', () => {
  // 1500 minutes are 25 hours, of which the dropped day leaves 1h 00m.
  expect([125, 0, 1500].map((minutes) => formattedDuration(minutes))).toEqual(['2h 05m', '0h 00m', '1h 00m']);
  expect(formattedDuration(45, true)).toBe('45m');
  expect(formattedDuration(NaN)).toBe(translate('GLOBALS.GENERAL.NOT_DEFINED'));
});

test.each([
  ['RL50', 'DW.CAPACITY.HALF'],
  ['0', 'DW.CAPACITY.FULL'],
  ['2', 'GLOBALS.GENERAL.NOT_DEFINED'],
])("a dishwasher's load %s", (load, text) => expect(paseLoadCapacityDW(load)).toBe(translate(text)));

/**
 * With "a b" the walk ends on an object, so its default 3 counts, while "a b c" reaches the plain
 * 4. Four options exceed the limit and return the current 9. A gap in the last place gives
 * undefined, but one before it throws and also falls back to 9.
 */
const ecoTable = JSON.stringify({ default: 1, a: { default: 2, b: { default: 3, c: 4 }, c: 5 } });
test.each([
  ['a', ecoTable, 2],
  ['a b', ecoTable, 3],
  ['a c', ecoTable, 5],
  ['a b c', ecoTable, 4],
  ['a b c d', ecoTable, 9],
  ['a d', ecoTable, undefined],
  ['d a', ecoTable, 9],
  ['a', '{oops', 9],
])('the eco index with the options %s', (options, table, index) => {
  expect(ecoIndexCalculation(9, table, options.split(' '))).toBe(index);
});

test("a dishwasher's eco index follows its option", () => {
  const { programs, attributes } = dishwashers.q36;
  const { ancillaryParameters = {} } = programs(attributes)['PROGRAMS.DW.UNIVERSAL']!;
  const indexWith = (parameters: Record<string, string>) =>
    getEcoIndexLevel(ancillaryParameters, { command: { parameters } }, ['extraDry'], { options: { opt2: 'extraDry' } });
  // Without an option the fixed value is returned as it is, a string; with one, the number comes
  // from the parsed table.
  expect([indexWith({ extraDry: '0' }), indexWith({ extraDry: '1' })]).toEqual(['3', 2.5]);
});
