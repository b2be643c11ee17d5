/*
 * Checks the rules for text: how far a font follows the system setting, how a search text is
 * located, how a long text is cut and how progress spreads over steps. The functions are pure, so
 * each case is just input and expected output.
 */
import { describe, expect, test } from 'vitest';
import { scaledFontSize } from './scaledFontSize';
import { stepProgress } from './stepProgress';
import { aroundMatch, shortened } from './textParts';

describe('a font size follows the system within limits', () => {
  // A scale of 0.5 is raised to 0.8, so 14 gives 11.2 and then 11; a scale of 3 is capped at 2 and
  // gives 28.
  test.each([
    [14, 1, {}, 14],
    [14, 1.3, {}, 18],
    [14, 0.5, {}, 11],
    [14, 3, {}, 28],
    [14, 3, { maxFontSize: 20 }, 20],
    [14, 3, { maxFontSize: 0 }, 28],
    [14, 2, { maxScaleFactor: 1.2 }, 17],
  ])('%s points at %s with %o', (size, fontScale, limits, expected) => {
    expect(scaledFontSize(size, fontScale, limits)).toBe(expected);
  });
});

test('a search text is found whatever its case, and read as plain text', () => {
  expect(aroundMatch('Öko 40 °C (sanft)', 'öko')).toEqual(['', 'Öko', ' 40 °C (sanft)']);
  // The bracket is escaped before it reaches the regular expression, and the match keeps the
  // spelling of the text, not of the search.
  expect(aroundMatch('Öko 40 °C (sanft)', '(S')).toEqual(['Öko 40 °C ', '(s', 'anft)']);
  expect(aroundMatch('Cotton', ' ')).toBeUndefined();
  expect(aroundMatch('Cotton', 'wool')).toBeUndefined();
});

test('a text is shortened only when it is too long', () => {
  expect([shortened('Cotton', 6), shortened('Cotton eco', 7), shortened('Cotton')]).toEqual([
    'Cotton',
    'Cotton…',
    'Cotton',
  ]);
  // The bear takes two UTF-16 units, so a cut at 7 would keep half of it; that half and the space
  // before it are dropped.
  expect(shortened('Teddy 🧸 wash', 7)).toBe('Teddy…');
});

describe('the number of steps in a flow', () => {
  const steps = { steps: 4, currentStep: 2, currentProgress: 40, showInternalProgress: true };
  test.each([
    [{}, [100, 100, 40, 0]],
    [{ showInternalProgress: false }, [100, 100, 100, 0]],
    [{ currentStep: 7 }, [100, 100, 100, 40]],
    [{ currentProgress: 130 }, [100, 100, 100, 0]],
    [{ currentProgress: -5 }, [100, 100, 0, 0]],
  ])('%o', (change, expected) => {
    expect(stepProgress({ ...steps, ...change })).toEqual(expected);
  });
});
