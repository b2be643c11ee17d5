/*
 * Moves a fake phone through time zones and counts the restarts when the app is opened.
 */
import { expect, test, vi } from 'vitest';
import { appState } from '../app-state/appState';
import { backgroundWork } from '../background-work/backgroundWork';
import { followTimeZone } from './followTimeZone.ts';

const phone = vi.hoisted(() => ({ timeZone: 'Europe/London', reloads: 0 }));
vi.mock('expo', () => ({ reloadAppAsync: async () => void (phone.reloads += 1) }));
vi.mock('expo-localization', () => ({ getCalendars: () => [phone] }));

test('in a new time zone the app starts anew when it’s opened, but not while a probe cooks', () => {
  const follow = vi.spyOn(appState, 'subscribe');
  const isCooking = vi.spyOn(backgroundWork, 'isUnderWay').mockReturnValue(true);
  followTimeZone();
  const open = () => {
    follow.mock.calls[0]![0](true);
    // The count rises synchronously within the call, so nothing has to be awaited.
    return phone.reloads;
  };
  phone.timeZone = 'Europe/Berlin';
  // The check is skipped, not settled: London stays the known zone for the next opening.
  expect(open()).toBe(0);
  isCooking.mockReturnValue(false);
  // Where the clocks show the same, a half-written page stays. Reykjavik has no summer time.
  phone.timeZone = 'Europe/Lisbon';
  expect(open()).toBe(0);
  phone.timeZone = 'Atlantic/Reykjavik';
  // Compared with Lisbon, the zone accepted last, whose summer offset differs.
  expect(open()).toBe(1);
});
