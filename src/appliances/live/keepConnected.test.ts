/*
 * Drives the reconnecting loop on fake time, with sources that return no array, so no client is
 * ever opened. What is counted is how often the entries and new tokens are requested. Both tests
 * end the subscription before the real timers return.
 */
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { appState } from '@/platform/app-state/appState';
import { keepConnected } from './keepConnected';

test('while the broker is away the cloud is asked ever less often, not at all in the background, and at each return', async () => {
  vi.useFakeTimers();
  const getEntries = vi.fn<() => Promise<null>>(async () => null);
  const returned$ = new Subject<boolean>();
  const tell = vi.fn<() => void>();
  const connection = keepConnected({ getEntries, renewTokens: async () => {}, returned$ }).subscribe(tell);
  const during = async (minutes: number) => {
    getEntries.mockClear();
    tell.mockClear();
    await vi.advanceTimersByTimeAsync(minutes * 60_000);
    return getEntries.mock.calls.length;
  };
  expect(await during(3)).toBeGreaterThan(8);
  // Beyond ten failures in a row one request goes out per five minutes, so an hour holds at most
  // 12.
  expect(await during(60)).toBeLessThan(13);
  // The appliances' list is read on these occasions.
  expect(tell.mock.calls.length).toBeGreaterThan(60);

  returned$.next(true);
  expect(await during(0.1)).toBeGreaterThan(0);
  const isActive = vi.spyOn(appState, 'isActive').mockReturnValue(false);
  // An inactive app completes the attempt instead of failing it, so no retry is scheduled.
  expect(await during(60)).toBe(0);
  isActive.mockReturnValue(true);
  returned$.next(true);
  expect(await during(0.1)).toBeGreaterThan(0);
  connection.unsubscribe();
  vi.useRealTimers();
});

test('tokens that the broker refuses are renewed, but not again and again if it also refuses the new ones', async () => {
  vi.useFakeTimers();
  // The rejected renewal leaves `renewedAt` at 0, so the next refusal renews again; the second
  // renewal succeeds and blocks further ones for an hour.
  const renewTokens = vi.fn<() => Promise<void>>().mockRejectedValueOnce(null).mockResolvedValue();
  const getEntries = async () => ({ code: 5 });
  const connection = keepConnected({ getEntries, renewTokens, returned$: new Subject() }).subscribe();
  await vi.advanceTimersByTimeAsync(3 * 60_000);
  expect(renewTokens).toHaveBeenCalledTimes(2);
  // By then they may have expired.
  await vi.advanceTimersByTimeAsync(65 * 60_000);
  expect(renewTokens).toHaveBeenCalledTimes(3);
  connection.unsubscribe();
  vi.useRealTimers();
});
