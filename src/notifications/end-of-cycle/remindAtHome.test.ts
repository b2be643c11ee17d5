import { beforeEach, expect, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import { BackgroundGeoFenceService } from '@/app/frame/geofence/BackgroundGeoFenceService';
import { BackgroundConfig } from '@/app/frame/geofence/model/geofence';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { notificationsSlice } from '../state/notificationsSlice';
import { postponedNotices } from './postponedNotices';
import { remindAtHome, resumeReminders } from './remindAtHome';

const world = withCloud();
const applianceOf = (type: string) =>
  Object.values(appliancesSlice.selectors.getAppliances(world.store.getState())).find(
    ({ applianceTypeName }) => applianceTypeName === type,
  )!;
const position = vi.spyOn(location, 'read');
const check = vi.spyOn(permissions, 'check');

function takeReminders() {
  const { notices } = notificationsSlice.select(world.store.getState());
  for (const _ of notices) world.store.dispatch(notificationsSlice.actions.clearActiveNotification());
  return notices.map(({ type }) => type);
}

beforeEach(async () => {
  check.mockResolvedValue('granted');
  position.mockResolvedValue({ latitude: 0, longitude: 0 });
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress }));
  await world.store.dispatch(remindAtHome({ type: 'END_CYCLE_DW', macAddress: applianceOf('DW').macAddress }));
});

const ways = {
  'on arrival': () =>
    BackgroundGeoFenceService.getInstance().onReceiveEvent(
      applianceOf('DW').macAddress,
      'enter',
      BackgroundConfig.END_OF_CYCLE,
    ),
  'at the next start at home'() {
    const { lat, lng } = applianceOf('WD').coords!;
    position.mockResolvedValue({ latitude: lat, longitude: lng });
    return world.store.dispatch(resumeReminders());
  },
};

test.each(Object.entries(ways))('of two postponed reminders both come %s', async (_, comeHome) => {
  expect(takeReminders()).toEqual([]);
  await comeHome();
  await vi.waitFor(async () => expect(await postponedNotices.all()).toEqual([]));
  expect(takeReminders()).toEqual(['END_CYCLE_REMINDER', 'END_CYCLE_REMINDER_DW']);
});

test('a reminder outlives a missing position, and the person is told which permission it needs', async () => {
  await postponedNotices.clear();
  takeReminders();
  const notice = { type: 'END_CYCLE', macAddress: applianceOf('WD').macAddress };
  position.mockRejectedValue(new Error('No position'));
  await world.store.dispatch(remindAtHome(notice));
  expect([takeReminders(), await postponedNotices.all()]).toEqual([[], [notice]]);

  check.mockResolvedValue('blocked');
  vi.spyOn(permissions, 'request').mockResolvedValue('blocked');
  await world.store.dispatch(remindAtHome(notice));
  expect(takeReminders()).toEqual(['LOCATION_NEEDED']);
});
