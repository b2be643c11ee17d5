/*
 * Draws a MatchList once with more rows than its first step, then checks the title's count and the
 * rows in the output.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { MatchList } from './MatchList';

test('of a large cellar only the first matches are drawn, and all are counted', () => {
  const wines = Array.from({ length: 600 }, (_, place) => `wine ${place}.`);
  const list = drawOnce(
    createKuvStore(),
    <MatchList title="Beef" matches={wines}>
      {(wine) => wine}
    </MatchList>,
  );
  expect(list).toContain('Beef (600)');
  // Each name ends in a full stop, so the pattern counts whole names.
  expect(list.match(/wine \d+\./g)).toHaveLength(20);
});
