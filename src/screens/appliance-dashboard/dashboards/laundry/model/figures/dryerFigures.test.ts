/*
 * Checks how a dryer's time, efficiency and start are worked out, with small handmade tables
 * instead of the catalogue.
 */
import { expect, test } from 'vitest';
import { getDryTimeDefaultValue, getTDdryTimeValue } from './brandDryTimes';
import { correctDuration, getTimeDemo } from './cycleTimes';
import { getEnergyLevel } from './getEnergyLevel';
import { getPlombCyclesDuration } from './getPlombCyclesDuration';

// A remaining time in the parameters beats the tables. Level 3 is missing among the levels and is
// found among the times, as 30. A time of 0 gives undefined, and so does an unknown level. The
// program's own 100 is used only when nothing is chosen.
test.each([
  ['TD', { dryLevel: '2' }, 80],
  ['TD', { dryLevel: '3' }, 30],
  ['TD', { dryLevel: '2', remainingTimeMM: '55' }, 55],
  ['TD', { dryLevel: '0', dryTime: '2' }, 45],
  ['TD', { dryTime: '1' }, undefined],
  ['TD', { dryLevel: '9' }, undefined],
  ['TD', {}, 100],
  ['WD', { dryLevel: '2' }, undefined],
])('by its tables a %s with %o takes %s minutes', (type, parameters, minutes) => {
  const times = { dryLevel: { 2: 80 }, dryTime: { 1: 0, 2: 45, 3: 30 }, remainingTime: { fixedValue: '100' } };
  expect(getPlombCyclesDuration(type, parameters, {}, times)).toBe(minutes);
});

// The command holds three different times, so the result shows which place was read. The defaults
// come from separate arguments too, 3 from the first and 60 from the second.
test.each([
  ['tresk', '2', '3'],
  ['pelva', '90', '60'],
])('a dryer of %s has the time %s, and %s by default', (brand, chosen, proposed) => {
  const command = { parameters: { dryTime: '2', dryTimeMM: '30' }, ancillaryParameters: { dryTimeMM: '90' } };
  const range = (defaultValue: string) => ({ typology: 'range', defaultValue }) as const;
  expect(getTDdryTimeValue(brand, { command })).toBe(chosen);
  expect(getDryTimeDefaultValue(brand, { dryTime: range('3') }, { dryTimeMM: range('60') })).toBe(proposed);
});

test('a stated efficiency wins over the computed one', () => {
  expect(getEnergyLevel('TD', undefined, null, null, 60, '3', '', 'x', { x: { efficiency: 'A' } })).toBe('A');
});

test('only a missing duration is taken from the program, and a start is counted back from the end', () => {
  const program = { remainingTimes: { remainingTime: { fixedValue: '75' } } };
  expect(['45', '1h', undefined].map((given) => correctDuration(given, program))).toEqual(['45', '1h', '1h 15m']);
  // Six o'clock less 90 minutes is 16:30.
  expect(getTimeDemo(90, { type: 'end_at', time: new Date(2026, 0, 1, 18) })).toEqual({
    timeDemoStart: '16:30',
    timeDemoEnd: '18:00',
  });
});
