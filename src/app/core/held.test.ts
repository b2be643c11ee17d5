/*
 * Tests `held` and `patience` on a fake clock with a simulated foreground state. `go` plays the
 * part of the phone: it changes what `isActive` returns and tells the listeners that the code
 * under test has subscribed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { appState } from '@/platform/app-state/appState';
import { held } from './held';
import { patience } from './patience';

let isActive = true;
const listeners = new Set<(isActive: boolean) => void>();
const go = (active: boolean) => {
  // Set before the listeners run, so that one that asks `isActive` gets the new state.
  isActive = active;
  for (const listener of listeners) listener(active);
};

beforeEach(() => {
  vi.useFakeTimers();
  isActive = true;
  vi.spyOn(appState, 'isActive').mockImplementation(() => isActive);
  vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
});

afterEach(() => {
  // No listener or timer may outlive a test. They're counted while the fake clock still runs.
  expect([listeners.size, vi.getTimerCount()]).toEqual([0, 0]);
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('what is held goes out once: at the end of its time, or when the app leaves the foreground', () => {
  const release = vi.fn<() => void>();
  held(600).subscribe(release);
  go(true);
  vi.advanceTimersByTime(599);
  expect(release).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(release).toHaveBeenCalledOnce();

  held(600).subscribe(release);
  go(false);
  expect(release).toHaveBeenCalledTimes(2);
  // The app is already in the background, so this emits on subscribing and starts no timer.
  held(600).subscribe(release);
  expect(release).toHaveBeenCalledTimes(3);
  go(true);
  vi.advanceTimersByTime(600);
  expect(release).toHaveBeenCalledTimes(3);
});

test('what was taken back while it was held never goes out', () => {
  const release = vi.fn<() => void>();
  held(600).subscribe(release).unsubscribe();
  go(false);
  vi.advanceTimersByTime(600);
  expect(release).not.toHaveBeenCalled();
});

test('an answer that is due while the phone sleeps has ten more seconds after the return', () => {
  const overdue = vi.fn<() => void>();
  patience(60_000).subscribe(overdue);
  go(false);
  // These 200 s outlast the 60 s, yet the wait ends 10,000 ms after the return.
  vi.advanceTimersByTime(200_000);
  go(true);
  vi.advanceTimersByTime(9999);
  expect(overdue).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(overdue).toHaveBeenCalledOnce();
});
