/*
 * Checks which start is chosen for weekly plans, by sun or tariff, and for a single run in the
 * person's own time zone.
 */
import { expect, test } from 'vitest';
import { timesOfOptions } from './energyPlansOf';

// At 14:20 the sun is already sinking, so no later full hour beats the first minute.
test.each([
  ['EDISON', '00:00', '23:59', '12:0', [0]],
  ['EDISON', '07:30', '10:00', '9:0', [0]],
  ['EDISON', '14:20', '18:00', '14:20', [0]],
  ['IBERDROLA', '17:00', '23:00', '22:0', [0]],
  // Its best hour falls on the next day.
  ['EDISON', '23:30', '09:00', '8:0', [1]],
])('%s starts a Monday plan from %s to %s at %s', (provider, startAfter, startBefore, start, days) => {
  const scheduledCommand = { frequency: 'weekly', days: [0] };
  expect(timesOfOptions({ macAddress: 'a', provider, startAfter, startBefore, scheduledCommand })).toMatchObject({
    start,
    days,
  });
});

// The window is 9:00 to 17:00 local time, so noon wins: 12:00 plus 480 minutes is 20:00 UTC.
test.each([480, 'America/Los_Angeles'])('a single run goes by the sun where its person lives: %s', (timezoneOffset) => {
  const scheduledCommand = {
    frequency: 'once',
    dateISOstart: '2026-03-04T17:00Z',
    dateISOend: '2026-03-05T01:00Z',
    timezoneOffset,
  };
  expect(timesOfOptions({ macAddress: 'a', provider: 'EDF', scheduledCommand }).dateISOstart).toBe(
    '2026-03-04T20:00:00.000Z',
  );
});
