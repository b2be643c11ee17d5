/*
 * Checks which time zone is kept for a person, and which schedules may use it.
 */
import { expect, test } from 'vitest';
import { createPerson } from '../accounts/Person';
import { keepTimeZone, zoneOf } from './homeClock';

test('a schedule uses the time zone of the home, with daylight saving time, and not that of a journey', () => {
  const person = createPerson({ email: 'a@kuv.example', name: 'A', surname: 'B', country: 'IT' });
  // The first name throws and isn't kept; the third comes when Rome is already stored.
  for (const zone of ['Nowhere', 'Europe/Rome', 'America/New_York']) keepTimeZone(person, zone);
  // Rome's offset is -60 in January and -120 in July, so both match; 300 matches neither.
  expect([-60, -120, 300].map((timezoneOffset) => zoneOf(person, { timezoneOffset }))).toEqual([
    'Europe/Rome',
    'Europe/Rome',
    undefined,
  ]);
});
