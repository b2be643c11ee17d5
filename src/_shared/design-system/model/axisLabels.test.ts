/*
 * Checks which labels remain when an axis gets narrower, with each label in the middle of an equal
 * share of the axis and a font size of 12.
 */
import { expect, test } from 'vitest';
import { withoutCrowding } from './axisLabels';

const shown = (texts: readonly string[], width: number) =>
  withoutCrowding(
    texts.map((text, index) => ({ text, at: (index + 0.5) / texts.length })),
    width,
    12,
  ).map(({ text }) => text);

// At 300 the labels are 42.9 apart and the longest pair needs 39.6. At 200 they are 28.6 apart,
// but "pon." and "wt." need 29.7, so every second one goes.
test('one long label among short ones hides none of them', () => {
  const days = ['pon.', 'wt.', 'śr.', 'czw.', 'pt.', 'sob.', 'niedz.'];
  expect(shown(days, 300)).toEqual(days);
  expect(shown(days, 200)).toEqual(['pon.', 'śr.', 'pt.', 'niedz.']);
});

// The stride grows to 3, where a single label is left that has no neighbour to crowd.
test('an axis that is too narrow for two labels keeps the first', () => {
  expect(shown(['January', 'February', 'March'], 10)).toEqual(['January']);
  expect(shown([], 300)).toEqual([]);
});
