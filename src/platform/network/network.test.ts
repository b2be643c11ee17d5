import { afterEach, expect, test, vi } from 'vitest';
import { connectivity } from '../connectivity/connectivity';
import type { ConnectivityState } from '../connectivity/types';
import { network } from './network';

afterEach(() => void vi.useRealTimers());

test('the network is back once, also when only its line was lost, and a weaker signal is no news', () => {
  vi.useFakeTimers();
  let tell = (_: ConnectivityState) => {};
  vi.spyOn(connectivity, 'subscribe').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  const told = vi.fn<(isOnline: boolean) => void>();
  network.subscribe(told);
  const newsOf = (type: string, isInternetReachable: boolean) => {
    told.mockClear();
    tell({ type, isConnected: type !== 'none', isInternetReachable });
    return told.mock.calls.flat();
  };
  expect(newsOf('wifi', true)).toEqual([true]);
  expect(newsOf('wifi', true)).toEqual([]);
  // The router has lost its line, and gets it back.
  vi.advanceTimersByTime(60_000);
  expect(newsOf('wifi', false)).toEqual([]);
  expect(newsOf('wifi', true)).toEqual([true]);
  expect(newsOf('cellular', true)).toEqual([true]);
  expect(newsOf('none', false)).toEqual([false]);
  // Android first joins the network, and then finds out where it leads.
  expect(newsOf('wifi', false)).toEqual([true]);
  vi.advanceTimersByTime(1000);
  expect(newsOf('wifi', true)).toEqual([]);
});
