import { afterEach, expect, test, vi } from 'vitest';
import { connectivity } from '../connectivity/connectivity';
import type { ConnectivityState } from '../connectivity/types';
import { network } from './network';

afterEach(() => void vi.useRealTimers());

const wifi = { type: 'wifi', isConnected: true, isInternetReachable: true };
const none = { type: 'none', isConnected: false, isInternetReachable: false };

/** Listens on a phone in this state. The function returned tells a new one, and resolves with what is heard of it. */
function listenWhile(first: ConnectivityState) {
  let tell = (_: ConnectivityState) => {};
  vi.spyOn(connectivity, 'read').mockResolvedValue(first);
  vi.spyOn(connectivity, 'subscribe').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  const told = vi.fn<(isOnline: boolean) => void>();
  network.subscribe(told);
  return async (state: Partial<ConnectivityState>) => {
    told.mockClear();
    tell({ ...wifi, ...state });
    await Promise.resolve();
    return told.mock.calls.flat();
  };
}

test('the network is back once, also when only its line was lost, and a weaker signal is no news', async () => {
  vi.useFakeTimers();
  const newsOf = listenWhile(wifi);
  expect(await newsOf(wifi)).toEqual([]);
  // The router has lost its line, and gets it back.
  expect(await newsOf({ isInternetReachable: false })).toEqual([]);
  expect(await newsOf(wifi)).toEqual([true]);
  expect(await newsOf({ type: 'cellular' })).toEqual([true]);
  expect(await newsOf(none)).toEqual([false]);
  // Android first joins the network, and then finds out where it leads.
  expect(await newsOf({ isInternetReachable: false })).toEqual([true]);
  vi.advanceTimersByTime(1000);
  expect(await newsOf(wifi)).toEqual([]);
});

test('an app that was started without a network hears that it has come', async () => {
  const newsOf = listenWhile(none);
  expect(await newsOf(none)).toEqual([]);
  expect(await newsOf(wifi)).toEqual([true]);
});
