/*
 * Checks the steps between a broker message and the state without a cloud: topics become events,
 * events become changes of the shadow, and the reducer weighs these against lists by their
 * `lastUpdate`. The distribution of topics over clients and the remote log are tested here too.
 * `MqttService` and the logger are singletons, so what one test puts into them stays for the next.
 */
import { expect, test, vi } from 'vitest';
import { LoggerService } from '@/app/core/LoggerService';
import type { MqttClient } from '@/platform/mqtt/types';
import { storage } from '@/platform/storage/storage';
import type { Appliance } from '../model/Appliance';
import { minutesLeftNow, programCountdown } from '../model/phases/minutesLeft';
import { appliancesSlice } from '../state/appliancesSlice';
import { createConnectionEntries } from './model/ConnectionEntry';
import { hasLoaderControlParameter } from './model/hasLoaderControlParameter';
import { mapMqttMessageToEvent } from './model/mapMqttMessageToEvent';
import { shadowChangesOf } from './model/shadowChanges';
import { MqttService } from './MqttService';

/**
 * Without a `message` the payload is undefined, too, which gives the case of a picture without an
 * address.
 */
const camera = (category: string, message?: unknown) => ({
  category,
  macAddress: 'm',
  payload: message && { message },
});
const url = 'https://pictures.example/1.jpg?signature=s3cret';

// Each row holds a topic, its message, and the expected category and data. The order in which
// topics are matched matters: a status update that ends in `command/executed` is still a
// STATUS_CHANGE, while `m/command/executed` is an EXECUTED_COMMAND. An empty title falls back to
// the event type in capitals.
test.each([
  ['$aws/events/presence/connected/m', { a: 1 }, 'CONNECTED', { message: { macAddress: 'm', a: 1 } }],
  ['$aws/events/presence/disconnected/m', { a: 1 }, 'DISCONNECTED', { message: { macAddress: 'm', a: 1 } }],
  ['tresk/things/m/event/appliancestatus/update/command/executed', { a: 1 }, 'STATUS_CHANGE', { a: 1 }],
  ['notify-mobile/i/p', { title: 'T', eventType: 'x', data: { a: 1 } }, 'T', { a: 1 }],
  ['notify-mobile/i/p', { title: '', eventType: 'cycleActivityEnd' }, 'CYCLEACTIVITYEND', {}],
  ['notify-mobile/i/p', {}, undefined, {}],
  ['tresk/things/m/event/presignedurl', camera('CEW_IMAGE', { url }), 'CEW_IMAGE', { url, macAddress: 'm' }],
  ['tresk/things/m/event/presignedurl', camera('CEW_IMAGE'), 'CEW_IMAGE', { url: undefined, macAddress: 'm' }],
  [
    'tresk/things/m/event/presignedurl',
    camera('FOOD_RECOGNITION', { data: { classification: 'pizza' } }),
    'FOOD_RECOGNITION',
    { classification: 'pizza', macAddress: 'm' },
  ],
  ['tresk/things/m/event/presignedurl', camera('DONENESS', 'done'), 'DONENESS', { doneness: 'done', macAddress: 'm' }],
  ['tresk/things/m/command/executed', { a: 1 }, 'EXECUTED_COMMAND', { a: 1 }],
  ['tresk/things/m/event/discovery/update', { a: 1 }, 'ATTRIBUTE_CHANGE', { a: 1 }],
])('%s with %j is the event %s', (currentTopic, parsedMsg, category, data) => {
  // `toEqual` treats a property that is undefined like a missing one, so `url: undefined` would
  // also match data without `url`.
  expect(mapMqttMessageToEvent({ currentTopic, parsedMsg })).toEqual({ category, data });
});

test('other topics and camera messages, and the end of a connection that a new one replaces, are no events, and no signed address is logged', () => {
  const map = (currentTopic: string, parsedMsg = {}) => mapMqttMessageToEvent({ currentTopic, parsedMsg });
  expect(map('else')).toBeUndefined();
  // The topic also ends in `command/executed`, but an unknown camera category must not turn into
  // an EXECUTED_COMMAND.
  expect(map('/event/presignedurl/command/executed', camera('OTHER', { url }))).toBeUndefined();
  const replaced = { disconnectReason: 'DUPLICATE_CLIENTID' };
  expect(map('$aws/events/presence/disconnected/m', replaced)).toBeUndefined();
  const log = LoggerService.getInstance().getEntries().join();
  expect(log).toContain('https://pictures.example/1.jpg');
  expect(log).not.toContain('s3cret');
});

test('41 topics are subscribed by two clients', () => {
  // One more than the limit of 40: 41 / 40 is rounded up to 2 clients, which take the topics 0 to
  // 39 and 40. Their numbers start at 1.
  const topicList = Array.from({ length: 41 }, (_, index) => `topic${index}`);
  const entries = createConnectionEntries(
    { authData: { sfUserId: 'user' }, sfIdToken: 'token', topicList, signature: '' },
    'phone',
  );
  expect(entries.map(({ clientId, topics }) => [clientId, topics.length])).toEqual([
    ['user/phone1', 40],
    ['user/phone2', 1],
  ]);
});

// A line needs both an account id and `userKuvLogger`; `globalKuvLogger` alone isn't enough.
// Without a configuration the test stores broken JSON, which must count as switched off.
test.each([
  [{ sfPersonAccountId: 'a', userKuvLogger: true }, 1],
  [{ sfPersonAccountId: 'a', userKuvLogger: false, globalKuvLogger: false }, 0],
  [{ globalKuvLogger: true }, 0],
  [undefined, 0],
])('with the configuration %j a line goes to the remote log %d times, without its secrets', async (config, times) => {
  await storage.setItem('@kuvLoggerConfig', config ? JSON.stringify(config) : '{broken');
  const publish = vi.fn<(topic: string, text: string) => void>();
  const service = MqttService.getInstance();
  service.device = { publish } as unknown as MqttClient;
  service.mqttLogger('joined', { ssid: 'home', password: 's3cret' }, 'WifiService');
  // `mqttLogger` isn't awaited, so one turn of the event loop lets its pending promises finish
  // before the calls are checked.
  await new Promise((resolve) => setTimeout(resolve));
  const line = { type: 'INFO', tag: 'WifiService', message: 'joined', payload: { ssid: '***', password: '***' } };
  // The line is compared as text, so the order of its keys counts as well.
  expect(publish.mock.calls).toEqual(times ? [['kuv-logger/a', JSON.stringify(line)]] : []);
});

test('a loader ends with a parameter that a command changes', () => {
  expect([{}, { machMode: 1 }, { doorStatus: 1 }].map(hasLoaderControlParameter)).toEqual([false, true, false]);
});

test('a list that is older than a message doesn’t restore the old value, and keeps the rest', () => {
  const { reducer, actions } = appliancesSlice;
  // The minute is put after a fixed 0, so it must be a single digit.
  const listed = (macAddress: string, prCode: string, minute: number): Appliance => {
    const lastUpdate = `2025-06-01T10:0${minute}:00.000Z`;
    return {
      macAddress,
      applianceTypeName: 'WM',
      lastShadow: { parameters: { prCode: { parNewVal: prCode, lastUpdate } } },
    };
  };
  const first = reducer(undefined, actions.storeAppliances([listed('a', '30', 0), listed('b', '30', 0)]));
  const data = { prCode: { parNewVal: '60', lastUpdate: '2025-06-01T10:05:00.000Z' } };
  const told = reducer(first, actions.updateShadow({ macAddress: 'a', data }));
  // The message for `a` dates from 10:05 and this list from 10:04, so 60 stays and not 40.
  const again = reducer(told, actions.storeAppliances([listed('a', '40', 4), listed('b', '30', 0)]));
  // `toBe` asks for the same object, not an equal one: a list without news must not make selectors
  // and views compute again.
  expect(again.appliances).toBe(told.appliances);
  expect(reducer(told, actions.updateShadow({ macAddress: 'a', data }))).toBe(told);
  // At 10:09 the list is newer than the message and wins, while `b`, which is unchanged, keeps its
  // object.
  const later = reducer(again, actions.storeAppliances([listed('a', '90', 9), listed('b', '30', 0)]));
  expect(later.appliances.a?.lastShadow?.parameters?.prCode?.parNewVal).toBe('90');
  expect(later.appliances.b).toBe(told.appliances.b);
});

// The same moment in seconds, in milliseconds, as a numeric string, and as a date without a zone.
// The last has to be read as UTC, though JavaScript takes such a date as local time.
test.each([1_773_316_800, 1_773_316_800_000, '1773316800', '2026-03-12T12:00:00'])(
  'values reported at %s can be compared with those of the list',
  (timestamp) => {
    const parameters = [{ parName: 'prPhase', parNewVal: '2' }];
    const news = shadowChangesOf({ category: 'STATUS_CHANGE', data: { timestamp, parameters } });
    expect(news?.prPhase?.lastUpdate).toBe('2026-03-12T12:00:00.000Z');
  },
);

test('on a phone whose clock is fast, a program has as much time left as the appliance says', () => {
  const NOON = Date.parse('2026-03-12T12:00:00Z');
  const leftAfter = (minutesLate: number) => {
    // Sets just the date, without fake timers. At 0 the phone shows 12:20 for a message stamped
    // 12:00.
    vi.setSystemTime(NOON + (20 + minutesLate) * 60_000);
    const parameters = [{ parName: 'remainingTimeMM', parNewVal: '60' }];
    const timestamp = new Date(NOON).toISOString();
    const news = shadowChangesOf({ category: 'STATUS_CHANGE', data: { timestamp, parameters } }) ?? {};
    return minutesLeftNow(programCountdown(news, true), Date.now());
  };
  // The 20 minutes count as the clock's error, so all 60 remain. In the next call the phone shows
  // 12:30 for the same stamp: 20 are error again, 10 have passed, and 50 remain.
  expect(leftAfter(0)).toBe(60);
  // A message that comes late was sent earlier all the same.
  expect(leftAfter(10)).toBe(50);
  vi.useRealTimers();
});
