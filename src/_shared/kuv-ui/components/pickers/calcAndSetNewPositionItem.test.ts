/*
 * Checks how a stopped wheel is aligned, and that the alignment is dropped if the wheel starts to
 * move during the report.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { calcAndSetNewPositionItem } from './calcAndSetNewPositionItem';

afterEach(() => void vi.useRealTimers());

test.each([
  ['is scrolled exactly onto its item', {}, [[84]]],
  ['is left to a finger that touches it as it reports', { isDragged: true }, []],
  ['goes on to where it is sent as it reports', { isGuided: true }, []],
])('a wheel that has stopped %s', (_, next, scrolled) => {
  vi.useFakeTimers();
  const motion = { isDragged: false, isFlung: false, isGuided: false };
  const scrollTo = vi.fn<(offset: number) => void>();
  // Changes the motion inside the report, before the second timer looks at it.
  const report = vi.fn<(index: number, value: string) => void>(() => void Object.assign(motion, next));
  const data = ['a', 'b', 'c'].map((label) => ({ label, value: label }));
  // 125 / 84 is about 1.49, which rounds to index 1: item b, at offset 84.
  calcAndSetNewPositionItem({ offset: 125, rowHeight: 84, data, motion, scrollTo, report });
  vi.runAllTimers();
  expect(report.mock.calls).toEqual([[1, 'b']]);
  expect(scrollTo.mock.calls).toEqual(scrolled);
});
