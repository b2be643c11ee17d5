/*
 * Checks which action a drag asks for in each of the three kinds of row, by distance and speed.
 */
import { expect, test } from 'vitest';
import { swipedAction, type SwipeKind } from './model/swipedAction';

const one = {};
const two = { doubleAction: true };
const right = { swipeToRight: true };

// The limits themselves don't count: exactly -50 or 150 points, or 500 points per second, triggers
// nothing. A fling also needs more than 20 points.
test.each<[SwipeKind, number, number, string | undefined]>([
  [one, -49, 0, undefined],
  [one, -50, 0, undefined],
  [one, -51, 0, 'first'],
  [one, -15, -600, undefined],
  [one, -25, -600, 'first'],
  [one, 200, 900, undefined],
  [two, -160, 0, 'first'],
  [two, 150, 0, undefined],
  [two, 160, 0, 'second'],
  [two, 30, 600, 'second'],
  [right, -200, -900, undefined],
  [right, 80, 0, 'second'],
  [right, 25, 500, undefined],
])('%o dragged by %s at %s asks for %s', (kind, x, velocity, action) => {
  expect(swipedAction(kind, x, velocity)).toBe(action);
});
