import { expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { location } from '@/platform/location/location';
import { storage } from '@/platform/storage/storage';
import { startGeolocalizedNotification } from './startGeolocalizedNotification';

const METRES_OF_DEGREE = 111_195;
const coords = { lat: 48, lng: 11 };

interface Case {
  metres?: number;
  type?: string;
  notShow?: boolean;
  isOff?: boolean;
}

test.each<[string, Case, told: string[]]>([
  ['just inside', { metres: 99.5 }, ['at home']],
  ['just outside', { metres: 101 }, ['postponed']],
  ['not wanted', { metres: 500, notShow: true }, []],
  ['off for the type', { metres: 500, isOff: true }, []],
  ['no end of a cycle', { metres: 500, type: 'ERROR' }, []],
  ['without a position', {}, []],
])('the reminder to unload: %s', async (_, { metres, type = 'END_CYCLE', notShow, isOff }, expected) => {
  await storage.removeItem(AsyncStorageKeys.POSTPONED_NOTIFY);
  vi.spyOn(location, 'read').mockImplementation(async () => {
    if (metres === undefined) throw new Error('No position');
    return { latitude: coords.lat + metres / METRES_OF_DEGREE, longitude: coords.lng };
  });
  const notice = { type, macAddress: 'aa' };
  const told: string[] = [];

  await startGeolocalizedNotification(
    notice,
    { aa: { coords, sections: { gps_end_of_cycle_notification: isOff } } },
    { notShow },
    undefined,
    'Washer',
    () => told.push('postponed'),
    () => told.push('at home'),
  );

  expect(told).toEqual(expected);
  const kept = await storage.getItem(AsyncStorageKeys.POSTPONED_NOTIFY);
  expect(kept).toBe(expected.includes('postponed') ? JSON.stringify(notice) : null);
});
