/*
 * Tests what becomes of reminders postponed until the person is home: they come on arrival or at
 * the next start, survive a missing position, and are dropped when there is nothing left to
 * unload. The tests share one world with its store, while location, permissions and app state are
 * spied on. Two reminders are postponed before each test, so a test that wants only its own has to
 * clear these or take their notices first.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import { BackgroundGeoFenceService } from '@/session/geofence/BackgroundGeoFenceService';
import { keptWatches } from '@/session/geofence/geofenceStorage';
import { BackgroundConfig } from '@/session/geofence/model/geofence';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { appState } from '@/platform/app-state/appState';
import { geofencing } from '@/platform/geofence/geofencing';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { pushToken } from '@/platform/push-token/pushToken';
import { notificationsSlice } from '../state/notificationsSlice';
import { placeOf } from './isGeolocalized';
import { postponedNotices } from './postponedNotices';
import { remindAtHome, resumeReminders } from './remindAtHome';

const world = withCloud();
const { applianceOf } = world;
const position = vi.spyOn(location, 'read');
const check = vi.spyOn(permissions, 'check');
const accuracy = vi.spyOn(permissions, 'locationAccuracy');
const isEnabled = vi.spyOn(location, 'isEnabled');
/**
 * Collects whoever listens to the app's state, so that a test can play leaving the app and coming
 * back by calling them with false and then true.
 */
const listeners = new Set<(isActive: boolean) => void>();
vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
});

/**
 * Empties the queue of notices and returns their types. The list is read before clearing, and one
 * notice is cleared per turn.
 */
function takeReminders() {
  const { notices } = notificationsSlice.select(world.store.getState());
  for (const _ of notices) world.store.dispatch(notificationsSlice.actions.clearActiveNotification());
  return notices.map(({ type }) => type);
}

// By default everything is allowed and the person is away from both appliances, so the two notices
// are kept and not told. The values are set again each time because tests change them.
beforeEach(async () => {
  check.mockResolvedValue('granted');
  accuracy.mockResolvedValue('full');
  isEnabled.mockResolvedValue(true);
  position.mockResolvedValue({ latitude: 0, longitude: 0 });
  // Repeating this before each test doesn't pile up reminders, as `postponedNotices` keeps one per
  // appliance and drum.
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress }));
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE_DW', macAddress: applianceOf('DW').macAddress }));
});

/**
 * Two ways of coming home. The arrival names only the `DW` appliance, yet the test expects both
 * reminders from it.
 */
const ways = {
  'on arrival': () =>
    BackgroundGeoFenceService.getInstance().onReceiveEvent(
      applianceOf('DW').macAddress,
      'enter',
      BackgroundConfig.END_OF_CYCLE,
    ),
  'at the next start at home'() {
    const washer = applianceOf('WD');
    // Puts the person exactly where the washer stands. The `!` relies on that appliance having
    // coordinates.
    position.mockResolvedValue(placeOf(washer, { [washer.macAddress]: washer })!);
    return world.store.dispatch(resumeReminders());
  },
};

test.each(Object.entries(ways))('of two postponed reminders both come %s', async (_, comeHome) => {
  // Nothing may be told yet, or the check at the end would prove nothing about coming home.
  expect(takeReminders()).toEqual([]);
  await comeHome();
  // The list is emptied in the background, so the test waits for that before it looks at the
  // notices.
  await vi.waitFor(async () => expect(await postponedNotices.all()).toEqual([]));
  expect(takeReminders()).toEqual(['END_CYCLE_REMINDER', 'END_CYCLE_REMINDER_DW']);
});

test('the reminders of a start wait for the list, from which they have place and name', async () => {
  // Taken before the spy is set, so that `withoutList` reads the real state and doesn't call
  // itself.
  const { getState } = world.store;
  const withoutList = () => {
    const state = getState();
    return { ...state, appliances: { ...appliancesSlice.select(state), isListLoaded: false } };
  };
  const early = vi.spyOn(world.store, 'getState').mockImplementation(withoutList as typeof getState);
  // Not awaited here: it can't finish while the list seems not to be loaded.
  const resumed = ways['at the next start at home']();
  // Gives a reminder that doesn't wait 100 ms to show up by mistake.
  await new Promise((resolve) => setTimeout(resolve, 100));
  // From here on the list counts as loaded again, and the resumed work can go on.
  early.mockRestore();
  expect(takeReminders()).toEqual([]);
  await resumed;
  await vi.waitFor(async () => expect(await postponedNotices.all()).toEqual([]));
  expect(takeReminders()).toEqual(['END_CYCLE_REMINDER', 'END_CYCLE_REMINDER_DW']);
});

// An arrival 60,000 ms ago, one minute, still brings both reminders; one 86,400,000 ms ago, a full
// day, brings none. The postponed list ends up empty either way.
test.each([
  ['just now', 60_000, ['END_CYCLE_REMINDER', 'END_CYCLE_REMINDER_DW']],
  ['yesterday', 86_400_000, []],
])('after an arrival %s, of which the phone has told, nothing is left to remind of', async (_, ago, shown) => {
  await keptWatches[BackgroundConfig.END_OF_CYCLE].arrivedAt.set(Date.now() - ago);
  await world.store.dispatch(resumeReminders());
  await vi.waitFor(async () => expect(await postponedNotices.all()).toEqual([]));
  expect(takeReminders()).toEqual(shown);
});

test('a reminder outlives a missing position', async () => {
  // Removes the two reminders from `beforeEach`, so that the comparison below sees just this one.
  await postponedNotices.clear();
  takeReminders();
  const notice = { type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress };
  position.mockRejectedValue(new Error('No position'));
  await world.store.dispatch(remindAtHome(notice));
  // Nothing is told, and the notice is stored with all its fields.
  expect([takeReminders(), await postponedNotices.all()]).toEqual([[], [notice]]);
});

// Each row takes away one of the three conditions and leaves the other two fulfilled.
test.each([
  ['the permission', () => check.mockResolvedValue('blocked')],
  ['the precise location', () => accuracy.mockResolvedValue('reduced')],
  ['the location service', () => isEnabled.mockResolvedValue(false)],
])(
  'without %s no phone watches a place: the person is told, and home is watched after their return',
  async (_, lack) => {
    takeReminders();
    const notice = { type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress };
    // Asking mustn't help either, or the missing permission would be granted on the way.
    vi.spyOn(permissions, 'request').mockResolvedValue('blocked');
    lack();
    await world.store.dispatch(remindAtHome(notice));
    expect(takeReminders()).toEqual(['LOCATION_NEEDED']);

    // Back from the phone's settings, where they have allowed it.
    const watch = vi.spyOn(geofencing, 'watch').mockClear();
    check.mockResolvedValue('granted');
    accuracy.mockResolvedValue('full');
    isEnabled.mockResolvedValue(true);
    // All listeners hear first that the app went to the background, and then that it is active
    // again.
    for (const isActive of [false, true]) for (const listener of listeners) listener(isActive);
    // The watch begins some time after the return; its `id` is the appliance's MAC address.
    await vi.waitFor(() => expect(watch).toHaveBeenCalledWith([expect.objectContaining({ id: notice.macAddress })]));
  },
);

test('who has refused notifications is told so, not asked for the location that they have given', async () => {
  takeReminders();
  Object.assign(pushToken, { isPossible: true });
  // Put back even if the test fails, because `pushToken` is shared with the tests that follow.
  onTestFinished(() => void Object.assign(pushToken, { isPossible: false }));
  // Only notifications are refused; each other permission is granted.
  check.mockImplementation(async (permission) => (permission === 'notifications' ? 'blocked' : 'granted'));
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress }));
  // Reads the messages without clearing them, which is why `takeReminders` runs between the steps.
  const told = () => notificationsSlice.select(world.store.getState()).notices.map(({ message }) => message);
  expect(told()).toEqual([expect.stringContaining('NOTIFICATIONS')]);
  takeReminders();

  // Nor is it kept from somebody who lacked both, and has allowed the location.
  accuracy.mockResolvedValue('reduced');
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress }));
  // With both lacking, the first notice is one without a message, so it isn't the one about
  // notifications; that follows after the return.
  expect(told()).toEqual([undefined]);
  takeReminders();
  accuracy.mockResolvedValue('full');
  for (const isActive of [false, true]) for (const listener of listeners) listener(isActive);
  await vi.waitFor(() => expect(told()).toEqual([expect.stringContaining('NOTIFICATIONS')]));
  takeReminders();

  // At home there's nothing left to remind of.
  const washer = applianceOf('WD');
  // Standing next to the washer, the person gets neither a reminder nor a word about the refused
  // notifications.
  position.mockResolvedValue(placeOf(washer, { [washer.macAddress]: washer })!);
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE', macAddress: washer.macAddress }));
  expect(takeReminders()).toEqual([]);
});

test('nobody is reminded of a machine that is no longer shared with them', async () => {
  // Kept so that the full list can be put back at the end for the tests after this one.
  const all = Object.values(appliancesSlice.selectors.getAppliances(world.store.getState()));
  const store = (appliances: typeof all) => world.store.dispatch(appliancesSlice.actions.storeAppliances(appliances));
  store(all.filter(({ applianceTypeName }) => applianceTypeName !== 'WD'));
  await world.store.dispatch(resumeReminders());
  // The reminder of the removed appliance is gone from storage, while the other still waits.
  expect((await postponedNotices.all()).map(({ type }) => type)).toEqual(['END_CYCLE_DW']);
  store(all);
});

test('nobody is reminded of a machine that runs again', async () => {
  const { macAddress } = applianceOf('WD');
  // The status goes through the cloud, so the test first waits for the live connection.
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(world.store.getState())).toBe(true));
  await world.control(`appliances/${macAddress}/status`, { machMode: '2' });
  // `resumeReminders` is to find the machine running, so the new status must have reached the
  // store before it is called.
  await vi.waitFor(() => expect(applianceOf('WD').lastShadow?.parameters?.machMode?.parNewVal).toBe('2'));
  await world.store.dispatch(resumeReminders());
  expect((await postponedNotices.all()).map(({ type }) => type)).toEqual(['END_CYCLE_DW']);
  await ways['on arrival']();
  await vi.waitFor(async () => expect(await postponedNotices.all()).toEqual([]));
  // The dropped reminder doesn't come back on arrival; only the dishwasher's is told.
  expect(takeReminders()).toEqual(['END_CYCLE_REMINDER_DW']);
});
