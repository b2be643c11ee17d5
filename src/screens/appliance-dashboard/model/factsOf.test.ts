/*
 * Checks that `lastOnlineOf` takes the later of two moments, the end of the connection and the
 * last reported value, and copes when either or both are missing.
 */
import { expect, test } from 'vitest';
import { lastOnlineOf } from './factsOf';

const NOON = Date.parse('2026-05-01T12:00Z');

// One millisecond to either side of noon decides which source wins.
test.each([
  ['the end of its connection', NOON + 1, '2026-05-01T12:00Z', NOON + 1],
  ['its last value, if that came later', NOON - 1, '2026-05-01T12:00Z', NOON],
  ['its last value alone', undefined, '2026-05-01T12:00Z', NOON],
  ['nothing', undefined, undefined, undefined],
])('an appliance was last online at %s', (_, at, lastUpdate, expected) => {
  const parameters = lastUpdate ? { onOffStatus: { parNewVal: '1', lastUpdate } } : {};
  const connectionStatus = { category: 'DISCONNECTED', at } as const;
  expect(lastOnlineOf({ macAddress: 'a', applianceTypeName: 'WM', connectionStatus, lastShadow: { parameters } })).toBe(
    expected,
  );
});
