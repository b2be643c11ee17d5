/*
 * Checks the tank's pure model functions without a store or screen: the bar for the water level,
 * and the rules for switching sterilisation on and off.
 */
import { expect, test } from 'vitest';
import { sterilisationCommand, sterilisationProblem } from './sterilisation';
import { waterLevelOf } from './waterLevel';

// Water of 65 °C without a heater starts its scale at 55 and is cut off at 60, which leaves a
// range and a height of 5. At 70 °C the range would be 0, but it's kept at 1.
test.each([
  ['50', '0', { lower: 40, max: 60, range: 20, y: 10 }],
  ['60', '0', { lower: 50, max: 60, range: 10, y: 10 }],
  ['65', '0', { lower: 55, max: 60, range: 5, y: 5 }],
  ['70', '0', { lower: 60, max: 60, range: 1, y: 0 }],
  ['65', '1', { lower: 55, max: 70, range: 15, y: 10 }],
])('water of %s °C, heater %s', (temperature, heater, expected) => {
  expect(waterLevelOf(temperature, heater)).toEqual(expected);
});

test('sterilisation is switched on with a day and a time, and off without touching them', () => {
  const complete = {
    sterilizationMode: '1',
    tempSelSterilizationMode: '65',
    weekRepSterilizationMode: '1',
    startTimeSterilizationMode: '02:00',
  };
  expect(sterilisationProblem(complete)).toBeUndefined();
  // '0' is none of the tank's day codes, which run from '1' to '7'.
  expect(sterilisationProblem({ ...complete, weekRepSterilizationMode: '0' })).toBe('ATW.STERILIZATION.DAY_MISSING');
  expect(sterilisationProblem({ ...complete, startTimeSterilizationMode: '' })).toBe('ATW.STERILIZATION.TIME_MISSING');
  expect(sterilisationCommand(complete)).toEqual(complete);
  expect(sterilisationCommand({ ...complete, sterilizationMode: '0' })).toEqual({ sterilizationMode: '0' });
});
