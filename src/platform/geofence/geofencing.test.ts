/*
 * Runs the geofencing code against a fake Android phone that stands in for the two Expo libraries.
 * The tests flip its switches, such as permission and location, then read from its regions what it
 * really watches, while kept holds what the library remembers. The task handler that the code
 * registers ends up in tell, so a test can report an error as the system would. The last test
 * leaves the phone out and feeds positions to the fallback.
 */
import type { LocationRegion } from 'expo-location';
import { beforeEach, expect, test, vi } from 'vitest';
import { appState } from '../app-state/appState';
import { location } from '../location/location';
import { followedFences } from './followedFences';
import { geofencing } from './geofencing.ts';

type Task = (event: { data?: unknown; error: object | null }) => Promise<void>;

/**
 * An Android phone. Without the permission for the background it refuses everything about watched places. The library
 * keeps them also while the phone watches none.
 */
const phone = vi.hoisted(() => {
  const state = {
    isAllowed: true,
    isLocationOn: true,
    kept: null as { regions: LocationRegion[] } | null,
    regions: [] as LocationRegion[],
    tell: undefined as unknown,
  };
  const ask =
    <Result>(answer: (task: string, regions?: LocationRegion[]) => Result) =>
    async (...asked: Parameters<typeof answer>) => {
      // Thrown inside an async function, so callers get a rejected promise, which the code under
      // test can catch.
      if (!state.isAllowed) throw new Error('Not authorized to use background location services');
      return answer(...asked);
    };
  return Object.assign(state, {
    hasStartedGeofencingAsync: ask(() => true),
    // It says nothing about it if the location is off.
    startGeofencingAsync: ask((_, regions = []) => {
      state.kept = { regions };
      // With the location off the call still succeeds and the regions are kept, but none is
      // watched. The tests rest on this difference.
      state.regions = state.isLocationOn ? regions : [];
    }),
    stopGeofencingAsync: ask(() => {
      state.kept = null;
      state.regions = [];
    }),
  });
});

vi.mock('expo-task-manager', () => ({
  defineTask: (_: string, task: Task) => void (phone.tell = task),
  getTaskOptionsAsync: async () => phone.kept,
}));
vi.mock('expo-location', () => ({ ...phone, GeofencingEventType: { Enter: 1, Exit: 2 } }));

const market = { id: 'market', lat: 45, lng: 9, radius: 100 };

beforeEach(() => {
  Object.assign(phone, { isAllowed: true, isLocationOn: true, kept: null, regions: [] });
  // Reads the switch at each call, so a test can change it midway.
  vi.spyOn(location, 'isEnabled').mockImplementation(async () => phone.isLocationOn);
});

test('without the permission the watch over places can be ended, and none begins', async () => {
  phone.isAllowed = false;
  // Here even the question whether a watch has started is rejected. That counts as no, so nothing
  // is stopped and the call resolves.
  await expect(geofencing.watch([])).resolves.toBeUndefined();
  await expect(geofencing.watch([market])).rejects.toThrow('authorized');
});

test('places that the phone forgot, as its location was off, are watched again once it’s on', async () => {
  const follow = vi.spyOn(appState, 'subscribe');
  geofencing.whenNobodyListens(async () => {});
  const watchedAfter = async (isLocationOn: boolean) => {
    phone.isLocationOn = isLocationOn;
    follow.mock.calls[0]![0](true);
    // The app state listener doesn't return the promise of its work, so a timer lets the pending
    // steps finish first.
    await new Promise((resolve) => setTimeout(resolve));
    return phone.regions.map(({ identifier }) => identifier);
  };
  phone.isLocationOn = false;
  await geofencing.watch([market]);
  expect(await watchedAfter(false)).toEqual([]);
  expect(await watchedAfter(true)).toEqual(['market']);

  phone.regions = [];
  // The error marks the places as possibly forgotten. Without it, the next activation would return
  // early and regions would stay empty.
  await (phone.tell as Task)({ error: { message: 'Geofencing not available.' } });
  expect(await watchedAfter(true)).toEqual(['market']);

  await (phone.tell as Task)({ error: { message: 'Geofencing not available.' } });
  // Ending the watch must win over the error before it: it clears the mark and the kept regions,
  // so nothing comes back.
  await geofencing.watch([]);
  expect(await watchedAfter(true)).toEqual([]);
});

test('places that an earlier run of the app has set are watched again, too', async () => {
  phone.kept = { regions: [{ identifier: 'market', latitude: 45, longitude: 9, radius: 100 }] };
  // A fresh copy of the module starts out assuming that places may be forgotten, as after a new
  // launch.
  vi.resetModules();
  const again = await import('./geofencing.ts');
  // The fresh copy has its own location object, which the spy from beforeEach doesn't reach.
  vi.spyOn((await import('../location/location')).location, 'isEnabled').mockResolvedValue(true);
  again.geofencing.whenNobodyListens(async () => {});
  await vi.waitFor(() => expect(phone.regions).toEqual(phone.kept?.regions));
});

test('also without a system service the first position tells which places the person has left', async () => {
  const follow = vi.spyOn(location, 'follow').mockReturnValue(() => {});
  const told: string[] = [];
  followedFences.subscribe(({ event }) => void told.push(event));
  await followedFences.watch([market]);
  const away = { latitude: 0, longitude: 0 };
  // The first position differs from the unknown state and gives an exit, the second changes
  // nothing, the market's centre is 0 m away and gives an enter, and the last an exit.
  for (const position of [away, away, { latitude: market.lat, longitude: market.lng }, away])
    follow.mock.lastCall![0](position);
  expect(told).toEqual(['exit', 'enter', 'exit']);
});
