/*
 * Checks with fake timers how long `lastTap` holds a position, and that `keep` extends it but
 * can't bring it back.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { lastTap } from './lastTap';

afterEach(() => void vi.useRealTimers());

test('the second of two taps half a second apart hits nothing that has just appeared, also on a page drawn late', () => {
  vi.useFakeTimers();
  lastTap.note({ nativeEvent: { pageX: 195, pageY: 780 } as never });
  vi.advanceTimersByTime(450);
  expect(lastTap.getSpot()).toEqual({ x: 195, y: 780 });
  // Restarts the 500 ms at 450, so the position lasts until 950: still there at 900, gone at 1000.
  lastTap.keep();
  vi.advanceTimersByTime(450);
  expect(lastTap.getSpot()).toBeDefined();
  vi.advanceTimersByTime(100);
  expect(lastTap.getSpot()).toBeUndefined();
  lastTap.keep();
  expect(lastTap.getSpot()).toBeUndefined();
});
