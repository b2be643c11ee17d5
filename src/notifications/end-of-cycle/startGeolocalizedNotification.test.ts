/*
 * Runs the reminder decision against a faked phone position and records which callback is told.
 * Each case also checks that a notice is stored only when it is postponed.
 */
import { expect, test, vi } from 'vitest';
import { location } from '@/platform/location/location';
import { postponedNotices } from './postponedNotices';
import { startGeolocalizedNotification } from './startGeolocalizedNotification';

/**
 * The phone is moved along the latitude only, so the longitude needs no correction: 99.5 m is
 * about 0.000895 degrees.
 */
const METRES_OF_DEGREE = 111_195;
const coords = { lat: 48, lng: 11 };
const place = { latitude: coords.lat, longitude: coords.lng };

interface Case {
  /**
   * Distance from home; without it, reading the position fails.
   */
  metres?: number;
  type?: string;
  notShow?: boolean;
  isOff?: boolean;
  isAsSent?: boolean;
}

test.each<[string, Case, told: string[]]>([
  ['just inside', { metres: 99.5 }, ['at home']],
  ['with a place as it was sent', { metres: 99.5, isAsSent: true }, ['at home']],
  ['just outside', { metres: 101 }, ['postponed']],
  ['not wanted', { metres: 500, notShow: true }, []],
  ['off for the type', { metres: 500, isOff: true }, []],
  ['no end of a cycle', { metres: 500, type: 'ERROR' }, []],
  ['without a position', {}, []],
])('the reminder to unload: %s', async (_, { metres, type = 'END_CYCLE', notShow, isOff, isAsSent }, expected) => {
  // Stored notices outlive a case and would spoil the last check of the next one.
  await postponedNotices.clear();
  vi.spyOn(location, 'read').mockImplementation(async () => {
    if (metres === undefined) throw new Error('No position');
    return { ...place, latitude: place.latitude + metres / METRES_OF_DEGREE };
  });
  const notice = { type, macAddress: 'aa' };
  const told: string[] = [];

  await startGeolocalizedNotification(
    notice,
    { aa: { coords: isAsSent ? place : coords, sections: { gps_end_of_cycle_notification: isOff } } },
    { notShow },
    undefined,
    'Washer',
    () => told.push('postponed'),
    () => told.push('at home'),
  );

  expect(told).toEqual(expected);
  // Being told and being stored have to agree.
  expect(await postponedNotices.all()).toEqual(expected.includes('postponed') ? [notice] : []);
});
