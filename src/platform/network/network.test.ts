import { expect, test, vi } from 'vitest';
import { connectivity } from '../connectivity/connectivity';
import type { ConnectivityState } from '../connectivity/types';
import { network } from './network';

test('the network is back when it leads to the internet again, and a weaker signal is no news', () => {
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
  expect(newsOf('wifi', false)).toEqual([]);
  expect(newsOf('wifi', true)).toEqual([true]);
  expect(newsOf('cellular', true)).toEqual([true]);
  expect(newsOf('none', false)).toEqual([false]);
  expect(newsOf('wifi', true)).toEqual([true]);
});
