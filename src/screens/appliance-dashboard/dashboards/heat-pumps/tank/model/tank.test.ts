import { expect, test } from 'vitest';
import { sterilisationCommand, sterilisationProblem, sterilisationTimes } from './sterilisation';
import { waterLevelOf } from './waterLevel';

test.each([
  ['50', '0', { lower: 40, max: 60, range: 20, y: 10 }],
  ['60', '0', { lower: 50, max: 60, range: 10, y: 10 }],
  ['65', '0', { lower: 55, max: 60, range: 5, y: 5 }],
  ['70', '0', { lower: 60, max: 60, range: 1, y: 0 }],
  ['65', '1', { lower: 55, max: 70, range: 15, y: 10 }],
])('water of %s °C, heater %s', (temperature, heater, expected) => {
  expect(waterLevelOf(temperature, heater)).toEqual(expected);
});

test('sterilisation is switched on with the day and the time that the tank takes, and off without touching them', () => {
  const always = { sterilizationMode: '1', tempSelSterilizationMode: '65' };
  const complete = { ...always, weekRepSterilizationMode: '1', startTimeSterilizationMode: '02:00' };
  const problemWith = (values: object, times: typeof sterilisationTimes | [] = sterilisationTimes) =>
    sterilisationProblem({ ...complete, ...values }, times);
  expect(problemWith({})).toBeUndefined();
  expect(problemWith({ weekRepSterilizationMode: '0' })).toBe('ATW.STERILIZATION.DAY_MISSING');
  expect(problemWith({ startTimeSterilizationMode: '' })).toBe('ATW.STERILIZATION.TIME_MISSING');
  expect(problemWith({ weekRepSterilizationMode: '', startTimeSterilizationMode: '' }, [])).toBeUndefined();
  expect(sterilisationCommand(complete, sterilisationTimes)).toEqual(complete);
  expect(sterilisationCommand(complete, [])).toEqual(always);
  expect(sterilisationCommand({ ...complete, sterilizationMode: '0' }, sterilisationTimes)).toEqual({
    sterilizationMode: '0',
  });
});
