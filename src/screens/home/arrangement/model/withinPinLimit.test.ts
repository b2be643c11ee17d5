/*
 * Checks that the pin limit clears a surplus pin without moving its widget.
 */
import { expect, test } from 'vitest';
import { withinPinLimit } from './withinPinLimit';

test('a fifth pinned widget is listed among the others', () => {
  // Five are pinned, and the last is the fifth.
  const widgets = [true, false, true, true, true, true].map((visible) => ({ visible }));
  expect(withinPinLimit(widgets).map(({ visible }) => visible)).toEqual([true, false, true, true, true, false]);
});
