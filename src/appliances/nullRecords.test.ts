/*
 * Checks that a null in the cloud's answer is read as a missing property, both in a fresh answer
 * and in a stored list. Each row of the table gives an endpoint, whose `holds` shape is handed to
 * `readBody`, together with a payload and what should be left of it. The last test puts the same
 * record into storage and reads it back through `readStoredList`, so both ways must end in the
 * same appliance.
 */
import { expect, test } from 'vitest';
import { storage } from '@/platform/storage/storage';
import { entryKey } from '@/services/CacheService';
import { addressOf } from '@/services/model/microServices';
import { readBody } from '@/services/model/readBody';
import type { Shape } from '@/services/model/shape';
import { appliancesEndpoints } from './model/appliancesEndpoints';
import { readStoredList } from './storedList';

const { appliancesList, retrieveAppliance, retrieveLastCommands, retrieveRecipeTimer } = appliancesEndpoints;
const { retrieveApplianceModelDictionary, retrieveFavoriteCommands } = appliancesEndpoints;

const told = {
  macAddress: 'a',
  applianceTypeName: 'OV',
  series: null,
  lastShadow: { parameters: null },
  commandHistory: null,
  activity: null,
};
/**
 * `lastShadow` stays as an empty object, since only the `parameters` in it was null.
 */
const whole = { macAddress: 'a', applianceTypeName: 'OV', lastShadow: {} };

test.each<[string, { holds?: Shape }, unknown, unknown]>([
  ['the list', appliancesList, { appliances: [told] }, { appliances: [whole] }],
  ['one appliance', retrieveAppliance, { appliance: told }, { appliance: whole }],
  [
    'its history',
    retrieveLastCommands,
    { history: [{ command: { parameters: null } }] },
    { history: [{ command: {} }] },
  ],
  [
    'its favourites',
    retrieveFavoriteCommands,
    { favourites: [{ id: 'f', command: { ancillaryParameters: null } }] },
    { favourites: [{ id: 'f', command: {} }] },
  ],
  ['its recipe’s timer', retrieveRecipeTimer, { timers: null }, {}],
  [
    'its programs',
    retrieveApplianceModelDictionary,
    { applianceModel: null, settings: { setParameters: { parameters: null, name: 'a' } } },
    { settings: { setParameters: { name: 'a' } } },
  ],
])('%s: what an appliance without a connection doesn’t have is missing, not null', (_, { holds }, payload, read) => {
  // `toEqual` treats an undefined property like a missing one, but a null that is left fails.
  expect(readBody({ payload }, holds)).toEqual([{ payload: read }]);
});

test('so it is in a list that an earlier version has stored', async () => {
  // `readStoredList` finds the record only under the key that it builds itself, so service and
  // path must match its own.
  const key = entryKey(addressOf({ service: 'commands' }), appliancesList.path);
  const lastTimestamp = '2026-03-12T18:30:00+01:00';
  await storage.setItem(key, JSON.stringify({ data: { payload: { appliances: [told] } }, lastTimestamp }));
  // 18:30 at +01:00 is 17:30 in UTC, and `Date.UTC` counts months from zero, so 2 is March.
  expect(await readStoredList()).toEqual({ appliances: [whole], readAt: Date.UTC(2026, 2, 12, 17, 30) });
});
