/*
 * Pins the exact text that `enlarge` writes for absolute and relative commands, compact arc flags
 * and repeated letters. Each row holds a title, a path, the scale, the shift down and the result,
 * so even changed blanks fail.
 */
import { expect, test } from 'vitest';
import { enlarge } from './path.mjs';

test.each([
  ['arcs whose flags stand without blanks', 'M3 6a3 3 0 016 0z', 40, 0, 'M120 240a120 120 0 0 1 240 0z'],
  ['a relative beginning, moved down', 'm256-200 224-224z', 1, 960, 'M256 760l224-224z'],
  ['coordinates that follow the first ones', 'M1 1 2 3 4 5', 10, 0, 'M10 10L20 30 40 50'],
  ['horizontal and vertical steps', 'M1-9H3V-8h2v1', 1, 10, 'M1 1H3V2h2v1'],
  ['steps from where a closed part began', 'M1 1h2v2zm4 4h1', 10, 0, 'M10 10h20v20zm40 40h10'],
  // Each step is 0.4 long, so rounding each one separately would make the path vanish.
  ['steps too short to be rounded one by one', 'M0 0h.4h.4h.4h.4h.4', 1, 0, 'M0 0h0 1 0 1 0'],
])('%s', (_, path, scale, down, expected) => {
  expect(enlarge(path, scale, down)).toBe(expected);
});
