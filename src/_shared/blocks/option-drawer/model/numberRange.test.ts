/*
 * Checks which numbers a wheel offers, and which one it selects for a value between or beyond
 * them.
 */
import { expect, test } from 'vitest';
import { nearestNumber, numbersOf } from './numberRange';

test.each([
  [{ min: -2, max: 1 }, [-2, -1, 0, 1]],
  [{ min: 0.1, max: 0.4, step: 0.1 }, [0.1, 0.2, 0.3, 0.4]],
  [{ min: 30, max: 42, step: 5 }, [30, 35, 40, 42]],
  [{ min: 7, max: 7 }, [7]],
])('the wheel of %j', (range, numbers) => expect(numbersOf(range)).toEqual(numbers));

// 22.4 is 0.1 away from 22.5, but 0.4 from 22.
test('a value that isn’t on the wheel selects the nearest one', () => {
  expect([10, 22.4, 99].map((value) => nearestNumber({ min: 16, max: 30, step: 0.5 }, value))).toEqual([16, 22.5, 30]);
});
