/*
 * Serialises two demo answers and checks the phone numbers found in the JSON.
 */
import { expect, test } from 'vitest';
import { configDemoAnswers } from './ConfigDemoAnswers';
import { utilityDemoAnswers } from './UtilityDemoAnswers';

test('the demo calls nobody: its numbers are from ranges that are reserved for fictional ones', () => {
  const people = [utilityDemoAnswers.retrievePetData?.(), configDemoAnswers.getInstallers?.()];
  const numbers = [...JSON.stringify(people).matchAll(/"phoneNumber":"([^"]*)"/g)].map(([, number]) => number);
  // This minimum keeps the next check meaningful: if the pattern matched nothing, an empty list
  // would pass it.
  expect(numbers.length).toBeGreaterThan(5);
  expect(numbers.filter((number) => !/^\+44 (7700 900|113 496 0)\d{3}$/.test(number!))).toEqual([]);
  expect(configDemoAnswers.retrieveAssistance?.()?.payload?.phone).toBe('');
});
